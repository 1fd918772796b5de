export { MyTickets as default } from './MyTickets';
