import { type ComponentType, useEffect, useState } from 'react';
import { loadCode } from '../../loadCode';
import { safeFile } from '../document';
import type { PdfPagesProps } from './PdfPages';

/** Pages of a book. What draws them is large, and comes with the first book that is opened. */
export function BookPdf(props: PdfPagesProps) {
  const [Pages, setPages] = useState<ComponentType<PdfPagesProps>>();
  const { onFailed } = props;
  const pdf = safeFile(props.pdf);
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once; who tries again mounts it anew
  useEffect(() => {
    let isGone = false;
    const fail = () => isGone || onFailed();
    if (pdf) loadCode(() => import('./PdfPages')).then(({ default: loaded }) => setPages(() => loaded), fail);
    else fail();
    return () => {
      isGone = true;
    };
  }, []);
  return Pages && pdf ? <Pages {...props} pdf={pdf} /> : props.loading;
}
