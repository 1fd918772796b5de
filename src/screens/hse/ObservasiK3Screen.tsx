/*
 * Opens the shared report form with the observation's own definition.
 */
import { observation } from './kinds/observation';
import { ReportForm } from './report/ReportForm';

const ObservasiK3Screen = () => <ReportForm report={observation} />;
export default ObservasiK3Screen;
