import { NotFound } from '../../NotFound';

export const NoMatch = () => <NotFound home="/sx">Back to my missions</NotFound>;
