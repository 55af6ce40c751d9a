import type { Instance } from '../../../core/declare';
import { defineBreadcrumb } from '../../common';

const jmsBreadcrumb = defineBreadcrumb('jmsBreadcrumb');
export default jmsBreadcrumb;

declare global {
  interface Components {
    jmsBreadcrumb: Instance<typeof jmsBreadcrumb>;
  }
}
