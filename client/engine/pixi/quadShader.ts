/*
 * Builds the two shaders that draw batches of quads, one plain and one that also cuts by a mask.
 * Each is made at its first use and then kept, while the projection and the mask's box are written
 * into shared uniform groups on the way. The vertex part unpacks the marks of a corner, and the
 * fragment part picks the texture, tints it and turns it gray.
 */
import { GlProgram, getBatchSamplersUniformGroup, Matrix, Shader, UniformGroup } from 'pixi.js';
import type { Area } from './sight';

/** Added up in a corner's data. */
export const Look = { gray: 1, light: 2 } as const;

/**
 * The look arrives as 0 to 3. For 3, `step` gives light = 1 and leaves 3 - 2 = 1 for gray; for 1,
 * light is 0 and gray stays 1.
 */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;

uniform mat3 uProjectionMatrix;

out vec2 vPlace;
out vec2 vUV;
out vec4 vColor;
out float vTexture;
out float vGray;

void main() {
  float light = step(1.5, aTextureIdAndRound.x);
  vGray = aTextureIdAndRound.x - 2.0 * light;
  vTexture = aTextureIdAndRound.y;
  vPlace = aPosition;
  vUV = aUV;
  // Colours that cover nothing are added to those behind them, so light needs no other way of blending.
  vColor = vec4(aColor.rgb * aColor.a, aColor.a * (1.0 - light));
  gl_Position = vec4((uProjectionMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
}`;

/**
 * The place within the box becomes 0..1 across the mask: 150 in a box from 100 to 300 reads it at
 * 0.25. All four channels are multiplied, because the colour already has its alpha in it.
 */
const masking = 'color *= texture(uTextures[0], (vPlace - uMaskBox.xy) / (uMaskBox.zw - uMaskBox.xy)).a;';

// Smaller copies of a picture serve from half its size on, and not before: they are softer.
const fragment = (textures: number, masked: boolean) => `
in vec2 vPlace;
in vec2 vUV;
in vec4 vColor;
in float vTexture;
in float vGray;

uniform sampler2D uTextures[${textures}];
uniform vec4 uMaskBox;

out vec4 finalColor;

void main() {
  vec4 color;
  ${Array.from({ length: textures }, (_, i) => `if (vTexture < ${i}.5) color = texture(uTextures[${i}], vUV, -0.5);`).join('\n  else ')}
  color *= vColor;
  ${masked ? masking : ''}
  float shade = dot(color.rgb, vec3(0.3, 0.59, 0.11));
  finalColor = vec4(mix(color.rgb, vec3(shade), vGray), color.a);
}`;

/**
 * Both shaders hold this same group, so one assignment reaches them both.
 */
const stageUniforms = new UniformGroup({ uProjectionMatrix: { value: new Matrix(), type: 'mat3x3<f32>' } });
const maskUniforms = new UniformGroup({ uMaskBox: { value: new Float32Array(4), type: 'vec4<f32>' } });

function make(textures: number, masked: boolean): Shader {
  return new Shader({
    glProgram: GlProgram.from({ name: 'quads', vertex, fragment: fragment(textures, masked) }),
    resources: {
      batchSamplers: getBatchSamplersUniformGroup(textures),
      stageUniforms,
      ...(masked && { maskUniforms }),
    },
  });
}

/**
 * Kept for good once made: the number of textures counts only in the call that makes each one, so
 * callers have to pass the same number.
 */
let plain: Shader | undefined;
let forMasks: Shader | undefined;

/** Batches differ in their textures only. With the box of a mask, the first of them is that mask. */
export function quadShader(textures: number, projection: Matrix, maskBox?: Area): Shader {
  stageUniforms.uniforms.uProjectionMatrix = projection;
  if (!maskBox) return (plain ??= make(textures, false));
  // Copies the four numbers, so the caller's area is not held on to.
  maskUniforms.uniforms.uMaskBox.set(maskBox);
  return (forMasks ??= make(textures, true));
}
