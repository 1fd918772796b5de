import { pendingScreen, routeTable } from './routeTable';

/** Each route with the parameters that its opener passes. */
export type HelpCenterRoutes = {
  HelpCenterFeedback: undefined;
  HelpCenterReportProblem: undefined;
  ChatbotSupport: undefined;
  MyTickets: undefined;
  TicketChat: undefined;
};

export const helpCenterScreens = routeTable<HelpCenterRoutes>({
  HelpCenterFeedback: pendingScreen('src/screens/HelpCenterFeedback'),
  HelpCenterReportProblem: pendingScreen('src/screens/HelpCenterReportProblem'),
  ChatbotSupport: pendingScreen('src/screens/ChatbotSupport', { useSafeArea: false }),
  MyTickets: pendingScreen('src/screens/MyTickets'),
  TicketChat: pendingScreen('src/screens/TicketChat'),
});
