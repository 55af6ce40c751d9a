export const NoMatch = () => null;
