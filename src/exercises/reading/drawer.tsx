import { type ReactNode, useMemo, useState } from 'react';
import { createContextModule } from '../../app/contextModule';

/** The drawer with reading: the question moves aside for it. */
export const DrawerContext = createContextModule({
  isOpen: false,
  onSetOpen: (_isOpen: boolean): void => {},
  /** The name of the text on show. */
  tab: '' as string | undefined,
  onSetTab: (_name?: string): void => {},
});

export function DrawerProvider({ isOpenAtFirst, children }: { isOpenAtFirst: boolean; children: ReactNode }) {
  const [isOpen, onSetOpen] = useState(isOpenAtFirst);
  const [tab, onSetTab] = useState<string | undefined>('');
  const drawer = useMemo(() => ({ isOpen, onSetOpen, tab, onSetTab }), [isOpen, tab]);
  return <DrawerContext.Provider value={drawer}>{children}</DrawerContext.Provider>;
}
