/*
 * Registers the pages for feedback, problem reports, the chatbot and tickets, each loaded through
 * its own `import()` when it is needed. The ticket type is imported as a type only, so this table
 * pulls in no service code when it runs.
 */
import type { HelpdeskTicket } from '@/services/helpCenter/tickets';
import { routeTable } from './routeTable';

export type TicketChatParams = {
  title: string;
  /** "Aktif" or "Selesai". */
  status: string;
  department: string;
  /** The employee's, whom the chat greets. */
  userName: string;
  ticket: HelpdeskTicket;
};

/** Each route with the parameters that its opener passes. */
export type HelpCenterRoutes = {
  HelpCenterFeedback: undefined;
  HelpCenterReportProblem: undefined;
  ChatbotSupport: undefined;
  MyTickets: undefined;
  /**
   * The parameters may be left out altogether, so the screen must cope with undefined before it
   * reads `ticket` or `title`.
   */
  TicketChat: TicketChatParams | undefined;
};

export const helpCenterScreens = routeTable<HelpCenterRoutes>({
  HelpCenterFeedback: {
    componentPath: 'src/screens/HelpCenterFeedback',
    load: () => import('@/screens/HelpCenterFeedback'),
  },
  HelpCenterReportProblem: {
    componentPath: 'src/screens/HelpCenterReportProblem',
    load: () => import('@/screens/HelpCenterReportProblem'),
  },
  ChatbotSupport: {
    componentPath: 'src/screens/ChatbotSupport',
    // The option below replaces the default `useSafeArea: true`; `headerShown: false` still comes
    // from `routeTable`.
    load: () => import('@/screens/ChatbotSupport'),
    options: { useSafeArea: false },
  },
  MyTickets: { componentPath: 'src/screens/MyTickets', load: () => import('@/screens/MyTickets') },
  TicketChat: { componentPath: 'src/screens/TicketChat', load: () => import('@/screens/TicketChat') },
});
