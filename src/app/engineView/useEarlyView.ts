import { useEffect } from 'react';
import { fetchTarnwickView, type ViewCode } from '../../tarnwick/loadTarnwickView';

/** Fetches the code of a view that will soon be on show, while the page still asks for what it shows. */
export const useEarlyView = (view: ViewCode) => useEffect(() => fetchTarnwickView(view), [view]);
