import { type InquiryPayload, inquiryGameUsername, inquiryPDAM, inquiryPLN } from '@/services/wallet/catalogue';
import { recordIn } from '@/utils/reply';

type Inquiry = (customerNumber: string, productCode: string) => Promise<InquiryPayload>;

/** The first that fits. */
const inquiries: [keyword: RegExp, inquiry: Inquiry][] = [
  [/pln|listrik/i, (customerNumber) => inquiryPLN(customerNumber)],
  [/pdam/i, inquiryPDAM],
  [
    /game/i,
    async (customerNumber, productCode) => {
      const answer = await inquiryGameUsername(customerNumber, productCode);
      return recordIn(answer.data ?? answer);
    },
  ],
];

/** What has to be asked of a customer before he can buy anything of a type. Most can do so at once. */
export const inquiryFor = (typeName: string) => inquiries.find(([keyword]) => keyword.test(typeName))?.[1];
