import { toJpeg } from './toJpeg';

interface Scene {
  sky: [top: string, bottom: string];
  hills: [far: string, near: string];
  sun: [x: number, y: number, colour: string];
}

/** What friends of the demo member saw on their holiday. */
const scenes: Record<string, Scene> = {
  'beach.jpg': { sky: ['#7EC8E3', '#FDEBC8'], hills: ['#3A9FBF', '#F2D7A0'], sun: [980, 260, '#FFF4C2'] },
  'sunset.jpg': { sky: ['#5B3A8C', '#FF9A6B'], hills: ['#7A3E6D', '#3B1F3F'], sun: [620, 560, '#FFD27A'] },
  'meadow.jpg': { sky: ['#A8DDF0', '#F3FBE8'], hills: ['#8CC084', '#4F9D5B'], sun: [300, 220, '#FFFBE0'] },
  'snow.jpg': { sky: ['#9DB8D9', '#EEF4FB'], hills: ['#C9D8EA', '#FFFFFF'], sun: [900, 300, '#FFFFFF'] },
};

const drawing = ({ sky, hills, sun }: Scene) => `
  <svg xmlns="http://www.w3.org/2000/svg" width="1200" height="900">
    <linearGradient id="sky" x2="0" y2="1">
      <stop offset="0" stop-color="${sky[0]}" /><stop offset="1" stop-color="${sky[1]}" />
    </linearGradient>
    <rect width="1200" height="900" fill="url(#sky)" />
    <circle cx="${sun[0]}" cy="${sun[1]}" r="90" fill="${sun[2]}" />
    <path d="M0 640 Q300 480 620 620 T1200 560 V900 H0 Z" fill="${hills[0]}" />
    <path d="M0 760 Q360 640 700 750 T1200 700 V900 H0 Z" fill="${hills[1]}" />
  </svg>`;

const draw = async ([name, scene]: [string, Scene]) => ({
  name,
  photo: await toJpeg(drawing(scene), 1200),
  thumbnail: await toJpeg(drawing(scene), 400),
});

export const drawHolidayPhotos = () => Promise.all(Object.entries(scenes).map(draw));
