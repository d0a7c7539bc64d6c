export const PDPGhost = () => null;
