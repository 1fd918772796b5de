export const ModalLastParking = () => null;
