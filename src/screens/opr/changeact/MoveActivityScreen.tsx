/*
 * Connects the move page to the activity lists kept per unit.
 */
import { unitMasterData } from '../activitySource';
import { MoveActivityPage } from './MoveActivityPage';

export const MoveActivityScreen = () => <MoveActivityPage title="Change Activity" source={unitMasterData} />;
