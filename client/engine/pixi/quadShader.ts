import { GlProgram, getBatchSamplersUniformGroup, Shader } from 'pixi.js';

/** Added up in a corner's data. */
export const Look = { gray: 1, light: 2 } as const;

const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;

uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;

out vec2 vUV;
out vec4 vColor;
out float vTexture;
out float vGray;

void main() {
  float light = step(1.5, aTextureIdAndRound.x);
  vGray = aTextureIdAndRound.x - 2.0 * light;
  vTexture = aTextureIdAndRound.y;
  vUV = aUV;
  // Colours that cover nothing are added to those behind them, so light needs no other way of blending.
  vColor = vec4(aColor.rgb * aColor.a, aColor.a * (1.0 - light)) * uWorldColorAlpha;
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
}`;

// Smaller copies of a picture serve from half its size on, and not before: they are softer.
const fragment = (textures: number) => `
in vec2 vUV;
in vec4 vColor;
in float vTexture;
in float vGray;

uniform sampler2D uTextures[${textures}];

out vec4 finalColor;

void main() {
  vec4 color;
  ${Array.from({ length: textures }, (_, i) => `if (vTexture < ${i}.5) color = texture(uTextures[${i}], vUV, -0.5);`).join('\n  else ')}
  color *= vColor;
  float shade = dot(color.rgb, vec3(0.3, 0.59, 0.11));
  finalColor = vec4(mix(color.rgb, vec3(shade), vGray), color.a);
}`;

let shader: Shader | null = null;

/** One for all batches: they differ in their textures only. */
export function quadShader(textures: number): Shader {
  shader ??= new Shader({
    glProgram: GlProgram.from({ name: 'quads', vertex, fragment: fragment(textures) }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(textures) },
  });
  return shader;
}
