import {
  type Container,
  ExtensionType,
  extensions,
  type Instruction,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import type { RectClip, StageRect } from '../components/maskableByRect';

const PIPE = 'rectClip';

export const createRectClip = (stage: Container, rect: StageRect): RectClip => ({
  pipe: PIPE,
  priority: 0,
  stage,
  rect,
  destroy() {},
});

type ClipInstruction = Instruction & { clip: RectClip; isOn: boolean };

/** The renderer's own rectangle masks draw into a stencil, which takes a hundred times longer than this. */
class RectClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: PIPE } as const;

  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: RectClip, _object: Container, instructions: InstructionSet) {
    this.add(clip, instructions, true);
  }
  pop(clip: RectClip, _object: Container, instructions: InstructionSet) {
    this.add(clip, instructions, false);
  }
  private add(clip: RectClip, instructions: InstructionSet, isOn: boolean) {
    this.renderer.renderPipes.batch.break(instructions);
    const instruction: ClipInstruction = { renderPipeId: PIPE, canBundle: false, clip, isOn };
    instructions.add(instruction);
  }

  execute({ clip, isOn }: ClipInstruction) {
    const { gl, canvas, resolution } = this.renderer;
    if (!isOn) return gl.disable(gl.SCISSOR_TEST);
    const { a, d, tx, ty } = clip.stage.localTransform;
    const { x, y, width, height } = clip.rect;
    const pixel = (place: number) => Math.round(place * resolution);
    const [left, right] = [pixel(x * a + tx), pixel((x + width) * a + tx)];
    const [top, bottom] = [pixel(y * d + ty), pixel((y + height) * d + ty)];
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, canvas.height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }

  destroy() {}
}
extensions.add(RectClipPipe);
