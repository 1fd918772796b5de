/*
 * Joins the route tables of all features, once as types and once as values. The intersection of
 * their types becomes the parameter list that React Navigation checks calls against, while
 * `allScreens` strings the arrays together for the navigator. The two don't follow from each
 * other: a new feature has to be added to both `Routes` and `allScreens`.
 */
import { type ApprovalRoutes, approvalScreens } from './approvalScreens';
import { type AttendanceRoutes, attendanceScreens } from './attendanceScreens';
import { type AuthRoutes, authScreens } from './authScreens';
import { type DocumentRoutes, documentScreens } from './documentScreens';
import { type EssRoutes, essScreens } from './essScreens';
import { type FinRoutes, finScreens } from './finScreens';
import { type HelpCenterRoutes, helpCenterScreens } from './helpCenterScreens';
import { type HomeRoutes, homeScreens } from './homeScreens';
import { type HseRoutes, hseScreens } from './hseScreens';
import { type MdpRoutes, mdpScreens } from './mdpScreens';
import { type MurvexRoutes, murvexScreens } from './murvexScreens';
import { type OperationRoutes, operationScreens } from './operationScreens';
import { type PpobRoutes, ppobScreens } from './ppobScreens';
import { type QuarnRoutes, quarnScreens } from './quarnScreens';
import { type ToolsRoutes, toolsScreens } from './toolsScreens';

/**
 * Route names must be unique across features. If two declared the same name, say one with
 * undefined and one with an object, the intersection would leave never, and no call could satisfy
 * it.
 */
type Routes = AuthRoutes &
  HomeRoutes &
  AttendanceRoutes &
  OperationRoutes &
  HseRoutes &
  QuarnRoutes &
  EssRoutes &
  ApprovalRoutes &
  ToolsRoutes &
  FinRoutes &
  DocumentRoutes &
  MurvexRoutes &
  HelpCenterRoutes &
  PpobRoutes &
  MdpRoutes;

/**
 * Merges with the library's own global namespace, which works only because the imports make this
 * file a module.
 */
declare global {
  namespace ReactNavigation {
    /** Makes every `navigate` check its route's name and parameters. */
    interface RootParamList extends Routes {}
  }
}

export {
  approvalScreens,
  attendanceScreens,
  authScreens,
  documentScreens,
  essScreens,
  finScreens,
  helpCenterScreens,
  homeScreens,
  hseScreens,
  mdpScreens,
  murvexScreens,
  operationScreens,
  ppobScreens,
  quarnScreens,
  toolsScreens,
};

/** Every page of the application, in the order in which the navigator knows them. */
export const allScreens = [
  ...authScreens,
  ...homeScreens,
  ...attendanceScreens,
  ...operationScreens,
  ...hseScreens,
  ...quarnScreens,
  ...essScreens,
  ...approvalScreens,
  ...toolsScreens,
  ...finScreens,
  ...documentScreens,
  ...murvexScreens,
  ...helpCenterScreens,
  ...ppobScreens,
  ...mdpScreens,
];
