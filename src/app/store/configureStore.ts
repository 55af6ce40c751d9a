import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type Store,
} from 'redux';

type Reducers = Record<string, Reducer>;

/** The page's one store; pages that load later add reducers of their own. */
export function configureStore<S>(
  initialState: S,
  { reducers, middlewares }: { reducers: Reducers; middlewares: Middleware[] },
) {
  const injected: Reducers = {};
  const createReducer = () => combineReducers({ ...reducers, ...injected });
  const store = createStore(createReducer(), initialState as never, applyMiddleware(...middlewares));
  return {
    store: store as unknown as Store<S>,
    /** A second reducer of the same name takes the place of the first; its state stays. */
    injectAsyncReducer(name: string, reducer: Reducer) {
      injected[name] = reducer;
      store.replaceReducer(createReducer() as never);
    },
  };
}
