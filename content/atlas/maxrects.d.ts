// The package's main file exports nothing under Node, and its types leave half of it out.
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer/dist/index';
}
