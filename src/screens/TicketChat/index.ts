export { TicketChat as default } from './TicketChat';
