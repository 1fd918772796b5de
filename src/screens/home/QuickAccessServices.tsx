export const QuickAccessServices = () => null;
