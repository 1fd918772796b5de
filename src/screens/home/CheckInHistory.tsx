export const CheckInHistory = () => null;
