import {
  applyMiddleware,
  combineReducers,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Reducer,
  type Store,
  type StoreEnhancer,
} from 'redux';

type Reducers = Record<string, Reducer>;

/** The browser's extension that shows developers the store. It shows the tokens too, so nobody else gets it. */
function findInspector() {
  const hooks = globalThis as unknown as Record<string, (() => StoreEnhancer) | undefined>;
  const inspect = hooks.__REDUX_DEVTOOLS_EXTENSION__ ?? hooks.devToolsExtension;
  return import.meta.env.DEV && inspect ? [inspect()] : [];
}

/** The page's one store; pages that load later add reducers of their own. */
export function configureStore<S>(
  initialState: S,
  { reducers, middlewares }: { reducers: Reducers; middlewares: Middleware[] },
) {
  const injected: Reducers = {};
  const createReducer = () => combineReducers({ ...reducers, ...injected });
  const enhancer: StoreEnhancer = compose(applyMiddleware(...middlewares), ...findInspector());
  const store = createStore(createReducer(), initialState as never, enhancer);
  return {
    store: store as unknown as Store<S>,
    /** A second reducer of the same name takes the place of the first; its state stays. */
    injectAsyncReducer(name: string, reducer: Reducer) {
      injected[name] = reducer;
      store.replaceReducer(createReducer() as never);
    },
  };
}
