import type { Instance } from '../../../core/declare';
import { defineBreadcrumb } from '../../common';

const jasBreadcrumb = defineBreadcrumb('jasBreadcrumb');
export default jasBreadcrumb;

declare global {
  interface Components {
    jasBreadcrumb: Instance<typeof jasBreadcrumb>;
  }
}
