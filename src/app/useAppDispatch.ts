import { useDispatch } from 'react-redux';
import type { AppDispatch } from './extra';

/** For pages whose store actions take their time. */
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
