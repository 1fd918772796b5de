import { type FeatureDomain, getApiEndpoints } from '@/config/api';
import { messageOf, type Reply, recordOf, recordsOf, textsOf } from '@/utils/reply';
import { http, RequestFailure } from './http';

/** A document that somebody is to sign. What the service leaves out is "". */
export type SigningDocument = ReturnType<typeof toDocument>;

const toDocument = (record: Reply) =>
  textsOf(record, [
    'id',
    'title',
    'category',
    'status', // "YOUR_TURN", "PENDING", "SIGNED", "REJECTED", or one that is yet unknown
    'deadline', // begins with the day: 2024-03-05
    'previewDocumentUrl', // of a PDF
    'urlLink', // of the page on which it is signed
  ]);

/** What a page shows that was opened without one. */
export const noDocument = toDocument({});

/** The documents that the employee has signed or is to sign. */
export async function fetchUserDocuments(domains: FeatureDomain[], nrp: string) {
  const { data: reply } = await http.get(getApiEndpoints(domains).DOCUMENTS.GET_USER_DOCUMENTS(nrp));
  const { status, data } = recordOf(reply);
  if (status !== 'success') return [];
  const { documents } = recordOf(data);
  return recordsOf(documents).map(toDocument);
}

/** Gives what the service says to it, if anything. */
export async function rejectDocument(domains: FeatureDomain[], id: string, nrp: string) {
  const { data } = await http.post(getApiEndpoints(domains).DOCUMENTS.REJECT_DOCUMENT(id), { nrp });
  return messageOf(data);
}

/** Why the service has refused, in its own words; "" if it has given none. */
export const refusalOf = (failure: unknown) =>
  failure instanceof RequestFailure && messageOf(failure.data) ? failure.message : '';
