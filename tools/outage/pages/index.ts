import { approvalPages } from './approval.ts';
import { attendancePages } from './attendance.ts';
import { authPages } from './auth.ts';
import { documentPages } from './document.ts';
import { essPages } from './ess.ts';
import { finPages } from './fin.ts';
import { helpCenterPages } from './helpCenter.ts';
import { homePages } from './home.ts';
import { hsePages } from './hse.ts';
import { operationPages } from './operation.ts';
import { quarnPages } from './quarn.ts';
import { toolsPages } from './tools.ts';
import { walletPages } from './wallet.ts';

/** Every page that is built, with what can be sent there. */
export const pages = [
  ...authPages,
  ...homePages,
  ...attendancePages,
  ...operationPages,
  ...hsePages,
  ...quarnPages,
  ...essPages,
  ...approvalPages,
  ...toolsPages,
  ...finPages,
  ...documentPages,
  ...helpCenterPages,
  ...walletPages,
];
