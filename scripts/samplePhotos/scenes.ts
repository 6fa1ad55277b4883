type Vector = [number, number, number];

/** Values for the `uniform`s of a shader. */
type Uniforms = Record<string, number | Vector>;

export interface Scene {
  /** Files of this folder, put together in this order. */
  shader: string[];
  /** Constants of the shader. */
  define?: Record<string, string>;
  uniforms: Uniforms;
  isPortrait?: boolean;
}

const unit = (vector: Vector) => vector.map((length) => length / Math.hypot(...vector)) as Vector;

const scene =
  (shader: string[], defaults: Uniforms) =>
  (uniforms: Uniforms, more: Partial<Scene> = {}): Scene => ({
    shader,
    uniforms: { ...defaults, ...uniforms, sun: unit((uniforms.sun ?? defaults.sun ?? [0, 1, 0]) as Vector) },
    ...more,
  });

const portrait = { isPortrait: true };

/** Colours of the light at a time of the day. */
const light = {
  day: { sunColor: [1, 0.86, 0.66], zenith: [0.16, 0.34, 0.68], horizon: [0.6, 0.74, 0.88] },
  gold: {
    sunColor: [1.25, 0.78, 0.42],
    zenith: [0.16, 0.3, 0.55],
    horizon: [0.85, 0.68, 0.52],
    hazeColor: [0.66, 0.55, 0.48],
  },
  dusk: {
    sunColor: [1.25, 0.55, 0.25],
    zenith: [0.14, 0.17, 0.38],
    horizon: [0.95, 0.5, 0.32],
    hazeColor: [0.62, 0.38, 0.36],
  },
  blue: { sunColor: [0.7, 0.3, 0.3], zenith: [0.05, 0.08, 0.24], horizon: [0.3, 0.22, 0.36] },
  winter: {
    sunColor: [1, 0.86, 0.76],
    zenith: [0.2, 0.38, 0.66],
    horizon: [0.72, 0.78, 0.86],
    hazeColor: [0.64, 0.72, 0.84],
  },
} satisfies Record<string, Uniforms>;

const landscape = scene(['landscape'], {
  crop: 0,
  prop: 0,
  at: [0, 0, 0],
  aa: 1,
  seed: 1,
  kind: 0,
  amp: 26,
  freq: 0.022,
  water: -99,
  snow: 99,
  trees: 0,
  haze: 0.0022,
  mist: 0,
  clouds: 0.5,
  fov: 1.6,
  exposure: 0.72,
  roughness: 1,
  eye: [0, 5, 0],
  look: [0, 0, -1],
  sun: [0.5, 0.4, -0.6],
  sunColor: [1, 0.85, 0.65],
  zenith: [0.13, 0.3, 0.66],
  horizon: [0.55, 0.7, 0.86],
  hazeColor: [0.48, 0.62, 0.8],
  ground: [0.12, 0.16, 0.05],
  rock: [0.22, 0.19, 0.17],
});
const shore: Uniforms = {
  kind: 2,
  amp: 1.2,
  freq: 0.08,
  water: 0,
  eye: [0, 1.4, 0],
  ground: [0.62, 0.48, 0.32],
  rock: [0.1, 0.16, 0.05],
};
const snow: Uniforms = { kind: 1, amp: 10, freq: 0.03, ground: [0.8, 0.84, 0.92], ...light.winter };

const canal = scene(['canal'], {
  aa: 2,
  seed: 1,
  fov: 1.7,
  exposure: 1,
  night: 1,
  clouds: 0.55,
  eye: [0, 3.2, 0],
  look: [0, -0.02, -1],
  sun: [0.15, 0.05, -1],
  sunColor: [1.1, 0.5, 0.25],
  zenith: [0.07, 0.1, 0.26],
  horizon: [0.62, 0.33, 0.3],
});

const table =
  (thing: string, define: Record<string, string>, uniforms: Uniforms) =>
  (more: Uniforms = {}, shape: Partial<Scene> = {}) =>
    scene(['shapes', `things/${thing}`, 'table'], {
      zero: 0,
      aa: 10,
      seed: 1,
      fov: 2.1,
      exposure: 0.95,
      lens: 0.05,
      focus: 0,
      bokeh: 0,
      eye: [0, 2.2, 5.2],
      target: [0, 0.7, 0],
      key: [-0.8, 0.9, 0.5],
      keyColor: [1, 0.9, 0.76],
      fill: [0.34, 0.38, 0.46],
      wall: [0.42, 0.36, 0.32],
      cloth: [0.86, 0.83, 0.78],
      ...uniforms,
    })(more, { define, ...shape });

const party: Uniforms = {
  bokeh: 1,
  exposure: 0.72,
  wall: [0.2, 0.11, 0.09],
  key: [-0.7, 0.8, 0.6],
  keyColor: [1, 0.78, 0.55],
  fill: [0.3, 0.25, 0.28],
  target: [0, 0.78, 0],
};
const pinkCake = table(
  'cake',
  { CANDLES: '7.', ICING: 'vec3(.93, .62, .66)', CANDLE: 'vec3(.2, .6, .65)' },
  party,
);
const chocolateCake = table(
  'cake',
  { CANDLES: '5.', ICING: 'vec3(.2, .09, .045)', CANDLE: 'vec3(.85, .2, .2)' },
  party,
);
const fruit = table('fruit', {}, { exposure: 0.78 });
const coffee = (cup: string) =>
  table('coffee', { CUP: cup }, { exposure: 0.78, key: [-0.7, 0.7, -0.6], wall: [0.5, 0.44, 0.38] });
const tulips = (define: Record<string, string>) =>
  table('tulips', define, {
    fov: 3.3,
    exposure: 0.8,
    eye: [0, 2.1, 6.4],
    target: [0, 1.55, 0],
    wall: [0.5, 0.5, 0.47],
  });
const redTulips = tulips({
  WOOD: '.9',
  VASE: 'vec3(.85, .85, .82)',
  T0: 'vec3(.88, .08, .1)',
  T1: 'vec3(.95, .5, .1)',
  T2: 'vec3(.92, .35, .5)',
  T3: 'vec3(.95, .82, .3)',
});
const purpleTulips = tulips({
  WOOD: '.7',
  VASE: 'vec3(.12, .3, .36)',
  T0: 'vec3(.93, .86, .82)',
  T1: 'vec3(.6, .15, .45)',
  T2: 'vec3(.93, .6, .7)',
  T3: 'vec3(.4, .1, .42)',
});
const pet = (define: Record<string, string>) =>
  table('pet', define, {
    eye: [0.5, 2, 6.6],
    target: [0, 1.25, 0],
    fov: 2.9,
    lens: 0.07,
    exposure: 0.82,
    bokeh: 0.25,
    wall: [0.46, 0.4, 0.34],
    key: [-0.7, 0.8, 0.7],
  });
const ginger = pet({
  KIND: '0.',
  COAT: 'vec3(.78, .4, .14)',
  WHITE: '.9',
  TILT: '.08',
  RUG: 'vec3(.2, .4, .42)',
  COLLAR: 'vec3(.1, .45, .5)',
});
const tabby = pet({
  KIND: '0.',
  COAT: 'vec3(.42, .42, .45)',
  WHITE: '.7',
  TILT: '-.22',
  RUG: 'vec3(.55, .3, .2)',
  COLLAR: 'vec3(.8, .2, .25)',
});
const golden = pet({
  KIND: '1.',
  COAT: 'vec3(.82, .58, .3)',
  WHITE: '.5',
  TILT: '.08',
  RUG: 'vec3(.5, .16, .12)',
  COLLAR: 'vec3(.75, .1, .08)',
});
const brown = pet({
  KIND: '1.',
  COAT: 'vec3(.36, .18, .08)',
  WHITE: '.95',
  TILT: '.25',
  RUG: 'vec3(.2, .32, .5)',
  COLLAR: 'vec3(.1, .4, .7)',
});
const near: Uniforms = { eye: [0.7, 2.2, 5.2], target: [0, 1.75, 0.1], fov: 3.5 };

/** By the name of the picture. */
export const scenes: Record<string, Scene> = {
  // by the sea
  beach: landscape({
    seed: 2,
    ...shore,
    look: [-0.2, -0.06, -1],
    sun: [0.4, 0.6, -0.1],
    clouds: 0.45,
    prop: 3,
    at: [-1.4, 0, -6.4],
  }),
  sunset: landscape({
    seed: 6,
    ...shore,
    look: [0.1, -0.02, -1],
    sun: [0.35, 0.06, -0.9],
    ...light.dusk,
    clouds: 0.62,
    prop: 2,
    at: [4, 0, -34],
  }),
  lighthouse: landscape(
    {
      seed: 7,
      ...shore,
      eye: [0, 2, 0],
      look: [-0.6, 0.1, -1],
      sun: [0.5, 0.5, 0.4],
      clouds: 0.5,
      prop: 6,
      at: [-17, 0, -24],
    },
    portrait,
  ),
  sailing: landscape({
    seed: 42,
    ...shore,
    eye: [0, 3, -40],
    look: [0.1, 0.0, -1],
    sun: [0.1, 0.09, -0.9],
    ...light.gold,
    clouds: 0.66,
    prop: 2,
    at: [-6, 0, -30],
  }),
  parasol: landscape(
    {
      seed: 12,
      ...shore,
      look: [0.1, -0.05, -1],
      sun: [-0.6, 0.16, -0.6],
      ...light.gold,
      clouds: 0.5,
      prop: 3,
      at: [0.6, 0, -5.2],
    },
    portrait,
  ),
  regatta: landscape(
    {
      seed: 44,
      ...shore,
      eye: [0, 2.2, 0],
      look: [-0.05, 0.04, -1],
      sun: [0.6, 0.6, 0.3],
      clouds: 0.5,
      prop: 2,
      at: [-1.5, 0, -24],
    },
    portrait,
  ),
  beacon: landscape({
    seed: 15,
    ...shore,
    eye: [0, 2.4, 0],
    look: [0.5, 0.06, -1],
    sun: [-0.2, 0.05, -0.9],
    ...light.dusk,
    clouds: 0.7,
    prop: 6,
    at: [15, 0, -26],
  }),
  shore: landscape(
    {
      seed: 18,
      ...shore,
      eye: [0, 1.1, -11],
      look: [0.5, -0.1, -1],
      sun: [0.7, 0.12, -0.7],
      ...light.dusk,
      clouds: 0.5,
    },
    portrait,
  ),
  // mountains
  lake: landscape({ seed: 3, water: 4, trees: 1, snow: 22, eye: [0, 4, 0], look: [0, 0.02, -1] }),
  summit: landscape(
    {
      seed: 14,
      water: 6,
      trees: 1,
      snow: 20,
      amp: 38,
      eye: [0, 3, 0],
      look: [0, 0.14, -1],
      sun: [0.8, 0.5, 0.3],
    },
    portrait,
  ),
  ridge: landscape({
    seed: 21,
    snow: 12,
    amp: 46,
    freq: 0.013,
    eye: [0, 12, 0],
    look: [0.1, -0.06, -1],
    ...light.winter,
    sun: [0.8, 0.35, -0.3],
    clouds: 0.35,
  }),
  forest: landscape({
    seed: 41,
    amp: 16,
    freq: 0.012,
    roughness: 0.15,
    trees: 1,
    eye: [0, 8, 0],
    look: [0, -0.08, -1],
    ground: [0.16, 0.24, 0.05],
    sun: [0.7, 0.4, -0.4],
    clouds: 0.6,
  }),
  morning: landscape({
    seed: 8,
    trees: 1,
    mist: 0.7,
    haze: 0.003,
    eye: [0, 16, 0],
    look: [0.1, -0.12, -1],
    ...light.dusk,
    sun: [0.3, 0.12, -0.9],
  }),
  bay: landscape({
    seed: 3,
    water: 4,
    trees: 1,
    snow: 22,
    eye: [3, 3, 0],
    look: [0.35, 0.06, -1],
    ...light.dusk,
    sun: [0.6, 0.12, -0.8],
    prop: 2,
    at: [9, 0, -30],
  }),
  pool: landscape(
    {
      seed: 3,
      water: 4,
      trees: 1,
      snow: 22,
      eye: [0, 2.2, 0],
      look: [-0.45, 0.1, -1],
      ...light.gold,
      sun: [0.7, 0.3, -0.3],
    },
    portrait,
  ),
  camp: landscape({
    seed: 9,
    ...snow,
    eye: [0, 2.2, 0],
    look: [0.12, 0.02, -1],
    sun: [-0.8, 0.1, -0.5],
    ...light.dusk,
    zenith: [0.06, 0.09, 0.26],
    exposure: 0.8,
    clouds: 0.35,
    prop: 4,
    at: [1.2, 0.15, -8.5],
  }),
  // in the air
  balloons: landscape(
    {
      seed: 31,
      trees: 1,
      amp: 40,
      freq: 0.015,
      mist: 0.2,
      haze: 0.0017,
      eye: [0, 16, 0],
      look: [-0.1, -0.02, -1],
      sun: [-0.7, 0.3, -0.6],
      ...light.gold,
      prop: 1,
      at: [-5, 34, -80],
    },
    portrait,
  ),
  desert: landscape(
    {
      seed: 9,
      kind: 1,
      amp: 18,
      freq: 0.022,
      eye: [0, 6, 0],
      look: [0.2, 0.04, -1],
      ground: [0.62, 0.3, 0.14],
      sun: [-0.9, 0.16, -0.5],
      ...light.dusk,
      clouds: 0.3,
      prop: 1,
      at: [0, 22, -70],
    },
    portrait,
  ),
  rising: landscape({
    seed: 22,
    snow: 16,
    trees: 1,
    amp: 46,
    freq: 0.013,
    eye: [0, 14, 0],
    look: [0, 0.05, -1],
    ...light.gold,
    sun: [-0.8, 0.3, -0.4],
    mist: 0.5,
    prop: 1,
    at: [6, 28, -62],
  }),
  dunes: landscape({
    seed: 5,
    kind: 1,
    amp: 14,
    freq: 0.03,
    eye: [0, 7, 0],
    look: [0, 0.02, -1],
    ground: [0.62, 0.34, 0.16],
    sun: [0.9, 0.2, -0.3],
    ...light.gold,
    clouds: 0.2,
    prop: 1,
    at: [-14, 34, -90],
  }),
  aloft: landscape({
    seed: 61,
    amp: 12,
    freq: 0.01,
    roughness: 0.15,
    trees: 1,
    ground: [0.16, 0.26, 0.05],
    eye: [0, 22, 0],
    look: [0, -0.08, -1],
    sun: [0.8, 0.4, 0.3],
    clouds: 0.5,
    prop: 1,
    at: [4, 24, -46],
  }),
  // fields
  tulips: landscape({
    seed: 4,
    kind: 3,
    amp: 2,
    freq: 0.02,
    eye: [0, 3, 0],
    look: [0.1, 0.03, -1],
    sun: [-0.7, 0.3, -0.2],
    ...light.gold,
    clouds: 0.6,
    exposure: 0.6,
    prop: 5,
    at: [9, 0, -36],
  }),
  windmill: landscape(
    {
      seed: 17,
      kind: 3,
      amp: 3,
      freq: 0.02,
      eye: [0, 1.8, 0],
      look: [-0.2, 0.06, -1],
      sun: [0.5, 0.5, 0.4],
      clouds: 0.55,
      exposure: 0.62,
      prop: 5,
      at: [-7, 0, -28],
    },
    portrait,
  ),
  lavender: landscape({
    seed: 23,
    kind: 3,
    crop: 1,
    amp: 7,
    freq: 0.014,
    ground: [0.3, 0.13, 0.58],
    eye: [0, 2.4, 0],
    look: [0.1, -0.02, -1],
    sun: [0.4, 0.1, -0.9],
    ...light.dusk,
    clouds: 0.55,
    exposure: 0.75,
  }),
  mill: landscape(
    {
      seed: 25,
      kind: 3,
      amp: 2,
      freq: 0.02,
      eye: [0, 2.2, 0],
      look: [0.15, 0.14, -1],
      sun: [0.5, 0.08, -0.85],
      ...light.dusk,
      clouds: 0.6,
      exposure: 0.7,
      prop: 5,
      at: [5, 0, -25],
    },
    portrait,
  ),
  // in the city
  canal: canal({}),
  evening: canal({ seed: 3, look: [0.35, 0.06, -1], eye: [-3, 2.6, 0], ...light.blue }, portrait),
  quay: canal({ seed: 5, look: [-0.3, 0.04, -1], eye: [2.5, 2.4, -4], sun: [0.7, 0.6, 0.1], ...light.day }),
  reflection: canal(
    { seed: 8, look: [0, 0.1, -1], eye: [0, 1.4, 0], zenith: [0.12, 0.14, 0.32], horizon: [0.95, 0.5, 0.3] },
    portrait,
  ),
  gables: canal(
    { seed: 11, look: [1.1, 0.22, -1], eye: [-4.4, 2, -6], fov: 2, sun: [-0.7, 0.5, 0.2], ...light.day },
    portrait,
  ),
  windows: canal({ seed: 14, look: [-1.3, 0.12, -1], eye: [4.4, 1.8, -10], fov: 2.1, ...light.blue }),
  bridge: canal({ seed: 17, look: [0, 0.02, -1], eye: [0, 2, -30], fov: 2.6, ...light.blue }),
  noon: canal(
    { seed: 21, look: [0.12, 0.05, -1], eye: [-1, 3.4, 0], sun: [0.6, 0.7, 0.2], ...light.day, clouds: 0.6 },
    portrait,
  ),
  // a birthday
  cake: pinkCake({ fov: 3.3 }),
  candles: pinkCake({ seed: 4, fov: 4.6, eye: [1.4, 1.9, 4.6], target: [0, 1.15, 0], lens: 0.09 }, portrait),
  chocolate: chocolateCake({
    seed: 7,
    fov: 3.1,
    eye: [-1.2, 2.4, 5],
    target: [0, 0.72, 0],
    wall: [0.1, 0.13, 0.2],
  }),
  cupcake: pinkCake(
    { seed: 9, fov: 5.2, eye: [-2.4, 1.1, 5], target: [-1.75, 0.38, 0.55], lens: 0.1 },
    portrait,
  ),
  present: chocolateCake({
    seed: 12,
    fov: 4.2,
    eye: [-2.8, 1.7, 2.6],
    target: [-1.4, 0.42, -1.3],
    lens: 0.1,
    wall: [0.16, 0.1, 0.18],
  }),
  // at home
  fruit: fruit({ fov: 3.1, target: [0.1, 0.6, 0.2], wall: [0.28, 0.3, 0.3] }),
  oranges: fruit(
    {
      seed: 3,
      fov: 4.2,
      eye: [2.6, 2.3, 4.2],
      target: [0.5, 0.62, 0.2],
      wall: [0.2, 0.26, 0.3],
      key: [0.6, 0.8, -0.6],
      lens: 0.09,
    },
    portrait,
  ),
  coffee: coffee('vec3(.14, .42, .44)')({ fov: 2.7, eye: [-0.5, 3.1, 4.1], target: [-0.1, 0.35, 0] }),
  latte: coffee('vec3(.75, .3, .2)')(
    { seed: 5, fov: 3.4, eye: [0.2, 4.2, 2.2], target: [0, 0.45, 0.1], key: [-0.7, 0.7, 0.5], lens: 0.08 },
    portrait,
  ),
  breakfast: coffee('vec3(.85, .6, .2)')({
    seed: 8,
    fov: 3.2,
    eye: [-3, 1.7, 4],
    target: [-0.7, 0.4, 0.2],
    key: [0.6, 0.8, -0.5],
    wall: [0.42, 0.46, 0.46],
    lens: 0.09,
  }),
  bouquet: redTulips({}, portrait),
  flowers: purpleTulips({
    seed: 6,
    fov: 4.4,
    eye: [1.5, 2.6, 6],
    target: [0, 1.95, 0],
    wall: [0.3, 0.26, 0.24],
    key: [-0.8, 0.5, 0.3],
    lens: 0.1,
  }),
  vase: purpleTulips(
    { seed: 3, eye: [-2, 2.4, 6], target: [0, 1.4, 0], wall: [0.42, 0.46, 0.42], key: [0.8, 0.7, 0.4] },
    portrait,
  ),
  // pets
  cat: ginger({}, portrait),
  catFace: ginger({ ...near, seed: 4 }),
  tabby: tabby({ seed: 6, eye: [-0.8, 1.8, 6.4], fov: 3.1 }, portrait),
  curious: tabby({ ...near, seed: 8, eye: [-0.6, 2.3, 5], key: [0.7, 0.7, 0.6] }, portrait),
  dog: golden({}, portrait),
  puppy: golden({ ...near, seed: 5 }),
  brownDog: brown({ seed: 7, eye: [0.9, 1.7, 6.6], fov: 2.8 }),
  goodBoy: brown({ ...near, seed: 9 }, portrait),
};
