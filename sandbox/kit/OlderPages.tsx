/*
 * Turns older screens into pages of the kit. Most are wrapped in forOperator, and two of those
 * also receive a made-up route, because they are given callbacks through its params and not by the
 * navigator.
 */
import {
  DailyActivityHistory,
  DailyActReportScreen,
  FitToWorkScreenOld,
  LeaveSiteHistoryScreen,
  LeaveSiteScreen,
  MoveActivityScreen,
  SelectUnitPage,
  StartOperationScreen,
  StopOperationScreen,
} from '@/screens';
import { ProductivityScreen } from '@/screens/older/quarn/ProductivityScreen';
import { forOperator } from './forOperator';
import { tell } from './tell';

/**
 * Kept at module level, so the screen gets the same route object on every render. Its callback
 * tells and does not navigate.
 */
const leaving = { params: { onGoBack: () => tell('onGoBack') } };
const stop = { params: { goHome: () => tell('goHome') } };

/** The older pages that no route opens. */
export const OlderFitToWork = forOperator(FitToWorkScreenOld);
export const OlderStart = forOperator(StartOperationScreen);
/**
 * The arrow component is there to pass the route; screens that are given no props go to
 * forOperator directly.
 */
export const OlderStopOperation = forOperator(() => <StopOperationScreen route={stop} />);
export const OlderMoveActivity = forOperator(MoveActivityScreen);
export const SelectUnit = forOperator(SelectUnitPage);
export const OlderDarHistory = forOperator(DailyActivityHistory);
export const OlderDar = forOperator(DailyActReportScreen);
export const OlderLeaveSite = forOperator(() => <LeaveSiteScreen route={leaving} />);
export const OlderLeaveSiteHistory = forOperator(LeaveSiteHistoryScreen);
/**
 * Goes in as it is, without the wrapper the others have.
 */
export const OlderProductivity = ProductivityScreen;
