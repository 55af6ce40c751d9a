export const Waiting = () => <div />;
