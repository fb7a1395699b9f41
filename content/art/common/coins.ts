/** The three currencies of the top bar, 100 x 100 each. */
import { blob, circle, disc, path } from '../../draw/shape';

export const coins = {
  // The square in the middle comes last, so that it covers the face of the coin and the ring.
  gold: () =>
    blob(disc(50, 50, 42), '#f5b92e', { rim: 7, lights: ['M18,40 Q26,14 54,14 Q32,24 28,54 Z'], lightAlpha: 0.7 }) +
    circle(50, 50, 32, { stroke: '#a8660e', width: 4 }) +
    path('M38,38 h24 v24 h-24 z', { fill: '#7a4308', stroke: '#ffe9a0', width: 4 }),
  // The whole stone is painted first and the facets over it, each partly clear, so that its blue
  // shows through them.
  gem: () =>
    blob('M26,16 H74 L96,42 L50,92 L4,42 Z', '#35a8f0', { rim: 7 }) +
    path('M26,16 L34,42 L50,16 L66,42 L74,16 Z', { fill: '#bfeaff', alpha: 0.85 }) +
    path('M4,42 H96 L50,92 Z', { fill: '#1670c8', alpha: 0.45 }) +
    path('M34,42 H66 L50,92 Z', { fill: '#8fdcff', alpha: 0.75 }) +
    path('M12,38 L26,20 L30,40 Z', { fill: '#fff', alpha: 0.8 }),
  // The liquid's surface uses T, which mirrors the last control point: (36,50) about (52,60) gives
  // (68,70), a rise and then a dip. The cork comes last and hides the open neck.
  exp: () =>
    blob('M40,8 h20 v18 Q88,40 88,66 Q88,94 50,94 Q12,94 12,66 Q12,40 40,26 Z', '#d9f2ea', { rim: 6.5 }) +
    blob('M18,60 Q36,50 52,60 T82,58 Q84,90 50,90 Q16,90 18,60 Z', '#35c08a', { rim: 0 }) +
    path('M24,58 q4,-14 14,-20 q-4,16 -6,40 z', { fill: '#fff', alpha: 0.8 }) +
    circle(58, 74, 5, { fill: '#d8ffe8' }) +
    circle(68, 66, 3.5, { fill: '#d8ffe8' }) +
    blob('M38,4 h24 v10 h-24 z', '#b5562a', { rim: 4 }),
};
