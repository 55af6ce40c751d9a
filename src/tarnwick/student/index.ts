import { definePackage } from '../core/definePackage';
import type { CurrentStudent } from './activityProps';
import { studentData } from './components';

export { addSchoolFontToPreloader, getHTMLTextYOffset } from './schoolFont';

export const studentDataPackage = definePackage({ components: [studentData] });

export const createStudentData = (currentStudent: Partial<CurrentStudent>) => ({
  type: 'studentData' as const,
  init: currentStudent,
});
