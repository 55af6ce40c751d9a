import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { swoosh } from '../../sounding/instruments';

export default { vaverizaSwoosh: sound(() => swoosh(0.5)) } satisfies Art;
