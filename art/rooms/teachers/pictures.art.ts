import { image } from '../../making/image';
import { HEIGHT, selectStrand, selectStudent, studentLearning, WIDTH } from './pictures';

const picture = (draw: () => string) => image(WIDTH, HEIGHT, draw, { density: 2 });

export default {
  studentLearning: picture(studentLearning),
  selectStudent: picture(selectStudent),
  selectStrand: picture(selectStrand),
};
