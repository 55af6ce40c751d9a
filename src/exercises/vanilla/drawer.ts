import { createContextModule } from '../../app/contextModule';

/** The drawer with reading: the question moves aside for it. */
export const DrawerContext = createContextModule({
  isOpen: false,
  onSetOpen: (_isOpen: boolean): void => {},
  /** The name of the text on show. */
  tab: '' as string | undefined,
  onSetTab: (_name?: string): void => {},
});
