import { NotFound } from '../../app/NotFound';

export const NoMatch = () => <NotFound home="/sx">Back to my missions</NotFound>;
