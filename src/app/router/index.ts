export { decode, dictToQueryString } from './escaping';
export type { NextRoute, Route, RouteProps } from './matching';
export { Link, Routes, useLocation, useRouter } from './Routes';
export {
  createRouter,
  type Guard,
  type LeaveHook,
  LOCATION_CHANGE,
  type Location,
  navigate,
  type Router,
  routing,
} from './router';
