import { Color, defaultFilterVert, Filter, GlProgram } from 'pixi.js';

const FRAGMENT = `
in vec2 vTextureCoord;
out vec4 finalColor;

uniform sampler2D uTexture;
uniform vec3 uOriginal;
uniform vec3 uShift;
uniform float uTolerance;

void main(void) {
  vec4 drawn = texture(uTexture, vTextureCoord);
  float difference = distance(drawn.rgb / max(drawn.a, 0.0001), uOriginal);
  float share = 1.0 - smoothstep(0.3 * uTolerance, 1.7 * uTolerance, difference);
  finalColor = vec4(drawn.rgb + share * uShift * drawn.a, drawn.a);
}
`;

const toFractions = (colour: string) => new Float32Array(new Color(colour).toRgbArray());

/**
 * Puts one colour in the place of another. Where a painted area passes into the next, the change fades out: an edge
 * that was smooth stays smooth. Half of it is left at the distance `tolerance`, in fractions of red, green and blue.
 */
export function createSoftColourReplace(original: string, target: string, tolerance: number) {
  const from = toFractions(original);
  const shift = toFractions(target).map((value, channel) => value - (from[channel] ?? 0));
  return new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment: FRAGMENT, name: 'soft-colour-replace' }),
    resources: {
      softColourReplace: {
        uOriginal: { value: from, type: 'vec3<f32>' },
        uShift: { value: shift, type: 'vec3<f32>' },
        uTolerance: { value: tolerance, type: 'f32' },
      },
    },
  });
}
