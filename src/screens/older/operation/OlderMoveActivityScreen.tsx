import { siteList } from '@/screens/opr/activitySource';
import { MoveActivityPage } from '@/screens/opr/changeact/MoveActivityPage';

/** No route opens it. Its title is the one that it has always had. */
export const OlderMoveActivityScreen = () => <MoveActivityPage title="Change Avtivitys" source={siteList} />;
