import {
  across,
  badge,
  box,
  disc,
  down,
  moved,
  name,
  oval,
  right,
  shadow,
  shape,
  shine,
  stroke,
  tone,
  words,
  type Drawing,
  type Look,
} from '../pen';

const edge = ({dark}: Look) => `stroke="${dark}" stroke-width="1.500" stroke-opacity="0.45"`;

const handle = (x: number, y: number, height: number) => box(x, y, 8, height, 4, right('#d7dce3', '#8e97a4'));

export const fridge: Drawing = look =>
  shadow(200, 364, 92) +
  box(112, 30, 176, 330, 10, right(look.light, look.paint), edge(look)) +
  box(112, 30, 176, 196, 10, right(look.light, look.paint), edge(look)) +
  stroke('M113 228h174', look.dark, 3, 'opacity="0.55"') +
  handle(124, 130, 78) +
  handle(124, 248, 64) +
  (look.model > 2
    ? box(216, 92, 42, 18, 4, '#12161c') + words(237, 105, '4°', 12, '#7dd3fc', 'text-anchor="middle"')
    : '') +
  badge(200, 58, look, 11, look.paint) +
  shine(266, 40, 8, 176, 4);

export const sidebyside: Drawing = look =>
  shadow(200, 364, 128) +
  box(76, 34, 248, 326, 8, right(look.light, look.paint), edge(look)) +
  stroke('M200 36v322', look.dark, 3, 'opacity="0.6"') +
  handle(184, 112, 160) +
  handle(208, 112, 160) +
  box(106, 120, 56, 84, 8, '#171b21') +
  box(113, 127, 42, 18, 3, '#24485c') +
  shape('M126 160h16l-3 26h-10z', '#8ecdf0') +
  badge(262, 62, look, 11, look.paint) +
  shine(88, 44, 8, 300, 4);

export const freezer: Drawing = look =>
  shadow(200, 362, 90) +
  box(116, 52, 168, 306, 10, right(look.light, look.paint), edge(look)) +
  stroke('M117 92h166', look.dark, 2, 'opacity="0.5"') +
  badge(160, 78, look, 11, look.paint) +
  box(228, 66, 44, 14, 4, '#12161c') +
  words(250, 77, '-18°', 11, '#7dd3fc', 'text-anchor="middle"') +
  handle(128, 150, 110) +
  moved(stroke('M0-26V26M-22-13L22 13M-22 13L22-13', '#7cc4ea', 4), 'translate(214 216)');

const drum = (look: Look, glass: string, content: string) =>
  disc(200, 222, 84, right('#e7eaee', '#a4acb8')) +
  disc(200, 222, 74, '#2a2f37') +
  disc(200, 222, 62, glass) +
  content +
  shape('M152 186a62 62 0 0 1 52-25 62 62 0 0 0-60 60z', '#ffffff', 'opacity="0.35"') +
  box(270, 206, 10, 32, 5, look.dark);

const front = (look: Look, program: string) =>
  box(94, 44, 212, 308, 10, right(look.light, look.paint), edge(look)) +
  stroke('M95 108h210', look.dark, 1.5, 'opacity="0.45"') +
  box(104, 60, 58, 34, 5, tone(look.paint, -0.06)) +
  badge(133, 81, look, 10, look.paint) +
  disc(200, 77, 18, right('#f2f4f7', '#aab2bd')) +
  box(198.5, 60, 3, 12, 1, '#4b5563') +
  box(230, 64, 62, 26, 4, '#12161c') +
  words(261, 82, program, 13, '#a7f3d0', 'text-anchor="middle"');

export const washingmachine: Drawing = look =>
  shadow(200, 356, 116) +
  front(look, '0:45') +
  drum(
    look,
    across('#5b8fc7', '#1d3d63'),
    shape('M139 232c20-14 40 10 62-2s40-12 60 0a62 62 0 0 1-122 2z', '#bfe3ff', 'opacity="0.85"') +
      [
        [176, 208, 9],
        [214, 198, 6],
        [230, 216, 8],
        [194, 188, 5],
      ]
        .map(([x, y, radius]) => disc(x, y, radius, '#ffffff', 'opacity="0.6"'))
        .join(''),
  );

export const dryer: Drawing = look =>
  shadow(200, 356, 116) +
  front(look, '1:20') +
  drum(
    look,
    across('#7d8896', '#2d343e'),
    oval(186, 252, 40, 20, '#f2a65a') + oval(218, 258, 34, 17, '#6aa9e9') + oval(200, 240, 24, 13, '#f5f5f0'),
  );

export const dishwasher: Drawing = look =>
  shadow(200, 356, 116) +
  box(94, 48, 212, 304, 8, right(look.light, look.paint), edge(look)) +
  box(94, 48, 212, 42, 8, '#1b1f26') +
  name(134, 74, look.brand, 11, '#e5e7eb') +
  words(276, 74, '2:10', 14, '#a7f3d0', 'text-anchor="end"') +
  box(128, 104, 144, 9, 4, right('#d7dce3', '#8e97a4')) +
  moved(
    disc(0, 0, 40, 'none', `stroke="${look.dark}" stroke-width="3" stroke-opacity="0.35"`) +
      disc(0, 0, 26, 'none', `stroke="${look.dark}" stroke-width="2" stroke-opacity="0.35"`) +
      stroke(
        'M-64-34v68M-72-34v18a8 8 0 0 0 16 0v-18M64 34v-68c10 6 10 30 0 38',
        look.dark,
        3,
        'opacity="0.35"',
      ),
    'translate(200 228)',
  );

const ovenDoor = (x: number, y: number, width: number, height: number) =>
  box(x, y, width, height, 6, '#1a1d23') +
  box(x + 12, y + 22, width - 24, height - 36, 6, across('#4a3324', '#1f1814')) +
  stroke(
    `M${x + 24} ${y + height * 0.55}h${width - 48}M${x + 24} ${y + height * 0.62}h${width - 48}`,
    '#8a6a50',
    2,
  ) +
  shape(`M${x + width / 2 - 34} ${y + height * 0.55}c0-28 68-28 68 0z`, '#d9914e') +
  box(x + 16, y + 8, width - 32, 7, 3.5, right('#e3e7ec', '#8e97a4'));

export const oven: Drawing = look =>
  shadow(200, 344, 128) +
  box(76, 62, 248, 276, 8, right(look.light, look.paint), edge(look)) +
  box(76, 62, 248, 54, 8, '#15181d') +
  disc(110, 89, 13, right('#e3e7ec', '#8e97a4')) +
  disc(290, 89, 13, right('#e3e7ec', '#8e97a4')) +
  words(200, 96, '180°', 20, '#fca56b', 'text-anchor="middle"') +
  ovenDoor(86, 124, 228, 204);

export const stove: Drawing = look =>
  shadow(200, 358, 116) +
  shape('M92 96l14-44h188l14 44z', '#22262d') +
  [130, 176, 224, 270]
    .map(
      (x, index) =>
        oval(x, index % 2 ? 66 : 82, 17, 6, '#59616d') + oval(x, index % 2 ? 64 : 80, 9, 3, '#7dd3fc'),
    )
    .join('') +
  box(92, 96, 216, 256, 6, right(look.light, look.paint), edge(look)) +
  [118, 151, 184, 217, 250, 283]
    .map(x => disc(x, 118, 10, right('#e3e7ec', '#8e97a4')) + box(x - 1, 109, 2, 8, 1, '#374151'))
    .join('') +
  ovenDoor(102, 138, 196, 166) +
  box(102, 312, 196, 32, 4, tone(look.paint, -0.08));

export const hob: Drawing = look =>
  shadow(200, 312, 160) +
  shape('M60 286L104 112h192l44 174z', across('#30353e', '#0e1013')) +
  shape('M60 286h280l2 10H58z', '#5b6472') +
  [
    [146, 160, 34, 14],
    [254, 160, 34, 14],
    [132, 230, 46, 20],
    [266, 230, 46, 20],
  ]
    .map(([x, y, width, height], index) =>
      oval(
        x,
        y,
        width,
        height,
        'none',
        `stroke="${index === 2 ? '#ff5b3a' : '#8791a0'}" stroke-width="${index === 2 ? 4 : 2}"`,
      ),
    )
    .join('') +
  [0, 1, 2, 3, 4].map(index => disc(176 + index * 12, 272, 2, '#9ca3af')).join('') +
  name(200, 126, look.brand, 9, '#9ca3af');

export const hood: Drawing = look =>
  shadow(200, 350, 90) +
  box(160, 40, 80, 134, 3, right(look.light, look.paint), edge(look)) +
  shape('M160 172h80l82 74H78z', right(look.light, look.paint), edge(look)) +
  box(78, 246, 244, 26, 4, right(look.paint, look.dark)) +
  [0, 1, 2, 3].map(index => disc(176 + index * 16, 259, 3.5, index ? '#e5e7eb' : look.accent)).join('') +
  shape('M120 274h44l14 60H98zM236 274h44l22 60h-80z', '#ffe9a8', 'opacity="0.45"');

export const microwave: Drawing = look =>
  shadow(200, 306, 150) +
  box(48, 104, 304, 192, 12, down(look.light, look.paint), edge(look)) +
  box(62, 118, 212, 164, 8, '#15181d') +
  box(76, 132, 184, 136, 6, across('#4b4437', '#1e1c1a')) +
  oval(168, 242, 62, 10, '#6b7280', 'opacity="0.6"') +
  shape('M138 212h60l-8 28h-44z', '#f2f4f7') +
  stroke('M154 200c-6-8 6-12 0-20M180 200c-6-8 6-12 0-20', '#ffffff', 3, 'opacity="0.45"') +
  box(286, 122, 54, 26, 4, '#0f1216') +
  words(313, 140, '1:30', 14, '#a7f3d0', 'text-anchor="middle"') +
  [0, 1, 2]
    .flatMap(row =>
      [0, 1, 2].map(column => box(288 + column * 18, 160 + row * 17, 14, 12, 3, tone(look.paint, -0.16))),
    )
    .join('') +
  disc(313, 244, 19, right('#f2f4f7', '#9aa3b0'));

export const vacuum: Drawing = look => {
  const {paint, light, dark, accent} = look;
  const body =
    stroke('M26-58c56-4 60 74 8 92', dark, 14) +
    box(-25, -14, 50, 86, 16, '#d7e8f6', 'stroke="#9db4c8" stroke-width="1.500"') +
    box(-13, 6, 26, 54, 9, '#8fa3b6', 'opacity="0.6"') +
    box(-32, -82, 64, 78, 22, across(light, paint), `stroke="${dark}" stroke-opacity="0.35"`) +
    box(-32, -18, 64, 10, 5, dark) +
    badge(0, -40, look, 11, paint);
  return (
    shadow(190, 364, 104) +
    stroke('M206 196L188 332', '#aeb6c1', 14) +
    stroke('M203 196L185 332', '#e3e7ec', 4) +
    disc(187, 330, 13, '#3b424d') +
    shape('M112 336h150c10 0 14 10 16 24H96c2-14 6-24 16-24z', dark) +
    box(112, 340, 150, 7, 3, accent) +
    moved(body, 'translate(214 126) rotate(7)')
  );
};

export const robotvacuum: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 320, 140) +
  (model > 2 ? box(230, 50, 110, 190, 20, across(light, dark)) + box(244, 66, 82, 60, 8, '#11151a') : '') +
  oval(190, 250, 140, 66, dark) +
  oval(190, 232, 140, 66, across(light, paint)) +
  oval(190, 232, 118, 52, 'none', `stroke="${dark}" stroke-width="2" stroke-opacity="0.35"`) +
  oval(190, 214, 36, 16, dark) +
  oval(190, 206, 36, 16, '#3b424d') +
  disc(190, 258, 7, accent) +
  disc(168, 258, 4, '#cbd5e1') +
  disc(212, 258, 4, '#cbd5e1');

export const iron: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 306, 140) +
  shape('M52 276c10-70 80-110 150-112h126c16 0 22 12 22 28v84z', across(light, paint)) +
  shape('M48 276h304v12c0 6-6 10-12 10H62c-12 0-18-10-14-22z', right('#e3e7ec', '#9aa3b0')) +
  stroke('M190 166c8-50 40-62 92-62 34 0 44 24 44 58', dark, 20) +
  disc(150, 226, 17, '#ffffff', 'opacity="0.9"') +
  box(148.5, 210, 3, 14, 1, accent) +
  shape('M206 196h96v46h-120z', '#bfe3ff', 'opacity="0.75"') +
  stroke('M40 250c-14-6-14-20-2-26M26 284c-12-4-14-14-8-22', '#cbd5e1', 4);

export const espresso: Drawing = ({paint, light, dark, accent, brand}) =>
  shadow(200, 352, 120) +
  box(94, 66, 212, 280, 18, across(light, dark)) +
  box(108, 82, 184, 74, 10, '#12151a') +
  name(166, 112, brand, 13, '#ffffff') +
  [0, 1, 2, 3].map(index => disc(130 + index * 24, 136, 7, index ? '#39414c' : accent)).join('') +
  box(236, 94, 46, 50, 6, '#2c4256') +
  shape('M247 112h20v12a10 10 0 0 1-20 0z', '#f8e3c4') +
  box(118, 170, 164, 148, 8, '#20242b') +
  box(178, 166, 44, 40, 6, right('#e3e7ec', '#8e97a4')) +
  stroke('M192 208v26M208 208v26', '#7a4a24', 3.5) +
  shape('M170 236h60l-7 46h-46z', '#ffffff') +
  stroke('M229 246c20-2 18 26-4 24', '#ffffff', 5) +
  oval(200, 237, 29, 5, '#7a4a24') +
  box(108, 318, 184, 18, 5, right('#d7dce3', '#9aa3b0')) +
  box(106, 52, 96, 16, 6, tone(paint, -0.2));

export const airfryer: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 350, 108) +
  shape(
    'M102 128c0-50 44-76 98-76s98 26 98 76l8 190c0 16-10 26-26 26H120c-16 0-26-10-26-26z',
    across(light, paint),
    `stroke="${dark}" stroke-opacity="0.4"`,
  ) +
  shape('M122 112c8-28 40-40 78-40s70 12 78 40z', '#12151a') +
  words(200, 104, '200°', 18, '#fca56b', 'text-anchor="middle"') +
  (model % 2
    ? box(102, 196, 196, 118, 14, tone(paint, -0.14)) +
      box(176, 238, 48, 70, 14, dark) +
      box(186, 248, 28, 42, 8, accent)
    : [106, 204]
        .map(x => box(x, 196, 90, 118, 12, tone(paint, -0.14)) + box(x + 24, 210, 42, 12, 6, '#d7dce3'))
        .join(''));

export const blender: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 356, 76) +
  box(150, 44, 100, 20, 8, dark) +
  shape('M136 66h128l-16 160h-96z', '#e3f1fb', 'opacity="0.95" stroke="#a9c2d6" stroke-width="2.500"') +
  shape('M146 136c20-12 36 10 56 0s36-10 52 0l-8 88h-92z', across('#f78fb3', '#e0527d')) +
  disc(182, 166, 9, '#ffd166') +
  disc(218, 186, 8, '#c1121f') +
  disc(190, 200, 7, '#ffd166') +
  stroke('M262 84c36 0 30 92-4 94', '#a9c2d6', 8) +
  shape('M146 228h108l18 102c2 12-6 18-16 18H144c-10 0-18-6-16-18z', across(light, paint)) +
  disc(200, 290, 23, '#f3f4f6') +
  box(198, 270, 4, 18, 2, accent);

export const mixer: Drawing = look => {
  const {paint, light, dark} = look;
  return (
    shadow(206, 352, 126) +
    shape('M86 340c0-22 20-30 50-30h160c20 0 28 14 28 30z', down(paint, dark)) +
    shape('M262 316l-4-150h56l6 150z', right(light, paint)) +
    shape(
      'M84 130c0-42 40-56 90-56h96c36 0 52 22 52 50s-18 48-52 48H140c-36 0-56-12-56-42z',
      across(light, paint),
    ) +
    box(96, 120, 216, 7, 3, '#e3e7ec') +
    badge(216, 112, look, 16, paint) +
    box(152, 172, 14, 34, 4, '#9aa3b0') +
    stroke('M159 204c-34 20-22 60 0 64 22-4 34-44 0-64', '#9aa3b0', 4) +
    shape('M84 212h154c4 60-22 98-54 98h-46c-32 0-58-38-54-98z', right('#eef1f4', '#a4acb8')) +
    stroke('M84 213h154', '#ffffff', 5) +
    disc(290, 240, 10, '#e3e7ec')
  );
};

export const kettle: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 350, 104) +
  shape(
    'M128 112h132l18 200c1 12-6 18-16 18H122c-10 0-17-6-16-18z',
    right(light, paint),
    `stroke="${dark}" stroke-opacity="0.4"`,
  ) +
  shape('M128 112l-38 24 26 34z', paint) +
  shape('M136 110c8-24 108-24 116 0z', dark) +
  disc(194, 84, 9, dark) +
  stroke('M262 124c66-10 66 160 12 172', dark, 17) +
  box(150, 168, 16, 116, 8, '#bfe3ff', 'opacity="0.85"') +
  box(98, 330, 196, 14, 7, '#2b3038') +
  disc(196, 312, 5, accent) +
  shine(224, 130, 9, 170, 4);

export const toaster: Drawing = look =>
  shadow(200, 320, 138) +
  shape('M124 138c-4-62 18-78 40-70 22-10 44 4 38 70z', '#e0a562', 'stroke="#b97c3d" stroke-width="3"') +
  shape('M204 138c-4-62 18-78 40-70 22-10 44 4 38 70z', '#e0a562', 'stroke="#b97c3d" stroke-width="3"') +
  box(70, 132, 260, 178, 32, down(look.light, look.paint), edge(look)) +
  box(108, 134, 184, 10, 5, '#20242b') +
  box(338, 176, 14, 30, 5, look.dark) +
  disc(290, 268, 15, right('#f2f4f7', '#9aa3b0')) +
  badge(168, 250, look, 17, look.paint) +
  shine(88, 158, 10, 110, 5);

export const hairdryer: Drawing = ({paint, light, dark, accent}) =>
  shadow(210, 352, 86) +
  shape('M194 190l62-12 22 152c2 14-40 22-46 8z', across(light, paint)) +
  box(232, 228, 14, 40, 7, accent, 'transform="rotate(-8 239 248)"') +
  shape('M62 108h52v96H62c-6 0-8-96 0-96z', '#20242b') +
  shape('M108 92h128c44 0 74 28 74 64s-30 64-74 64H108z', across(light, paint)) +
  disc(250, 156, 44, dark, 'opacity="0.5"') +
  [0, 1, 2, 3]
    .map(
      ring =>
        `<circle cx="250" cy="156" r="${10 + ring * 9}" fill="none" stroke="${light}" stroke-width="2" opacity="0.6"/>`,
    )
    .join('') +
  stroke('M40 126h-22M36 156H6M40 186h-22', '#c3cad5', 5);

export const shaver: Drawing = ({paint, light, dark, accent, model}) =>
  shadow(200, 358, 60) +
  shape('M152 168h96l-8 172c-1 12-10 16-22 16h-36c-12 0-21-4-22-16z', across(light, dark)) +
  box(168, 196, 64, 120, 22, '#15181d') +
  disc(200, 226, 12, accent) +
  words(200, 290, '90%', 15, '#a7f3d0', 'text-anchor="middle"') +
  (model % 2
    ? [
        [168, 118],
        [232, 118],
        [200, 72],
      ]
        .map(
          ([x, y]) =>
            disc(x, y, 33, right('#eef1f4', '#9aa3b0')) +
            disc(x, y, 20, '#333a44') +
            disc(x, y, 9, '#c9d0d9'),
        )
        .join('') + shape('M168 150h64l8 20h-80z', paint)
    : box(140, 74, 120, 64, 16, right('#eef1f4', '#9aa3b0')) +
      Array.from({length: 12}, (_, index) => box(150 + index * 8.6, 84, 3, 36, 1, '#59616d')).join('') +
      shape('M146 138h108l-6 32h-96z', paint));

export const toothbrush: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 360, 46) +
  box(190, 86, 20, 100, 8, right('#f5f7fa', '#cfd6df')) +
  oval(200, 68, 19, 30, right('#f5f7fa', '#cfd6df')) +
  [0, 1, 2, 3, 4]
    .map(index => box(178, 48 + index * 8, 44, 6, 3, index % 2 ? '#8fd3ff' : tone(accent, 0.35)))
    .join('') +
  shape(
    'M172 184h56l6 150c0 14-10 22-34 22s-34-8-34-22z',
    across(light, paint),
    `stroke="${dark}" stroke-opacity="0.35"`,
  ) +
  disc(200, 230, 12, '#ffffff', `stroke="${accent}" stroke-width="3"`) +
  [0, 1, 2].map(index => disc(200, 268 + index * 16, 3.5, index ? '#cbd5e1' : '#34d399')).join('');

export const airconditioner: Drawing = look =>
  box(26, 112, 348, 112, 18, down(tone(look.paint, 0.2), look.paint), edge(look)) +
  shape('M40 200h320l-12 22c-2 4-6 6-10 6H62c-4 0-8-2-10-6z', tone(look.paint, -0.14)) +
  stroke('M36 198h328', look.dark, 1.5, 'opacity="0.5"') +
  badge(82, 146, look, 12, look.paint) +
  words(322, 178, '22°', 22, '#38bdf8', 'text-anchor="middle" font-weight="600"') +
  [80, 140, 200, 260, 320]
    .map((x, index) =>
      stroke(
        `M${x} 246c-10 16 10 26 0 44s8 22 0 ${30 + (index % 2) * 12}`,
        '#a5d8f3',
        5,
        `opacity="${0.8 - (index % 2) * 0.25}"`,
      ),
    )
    .join('');

export const purifier: Drawing = ({paint, light, dark, accent}) =>
  shadow(200, 358, 84) +
  box(122, 50, 156, 304, 34, right(light, paint), `stroke="${dark}" stroke-opacity="0.35"`) +
  oval(200, 66, 60, 10, '#2b3038') +
  disc(200, 132, 32, '#12161c') +
  words(200, 140, '08', 24, '#86efac', 'text-anchor="middle" font-weight="600"') +
  Array.from({length: 9}, (_, row) =>
    Array.from({length: 9}, (_unused, column) =>
      disc(144 + column * 14, 200 + row * 15, 3.5, dark, 'opacity="0.35"'),
    ).join(''),
  ).join('') +
  disc(200, 182, 3, accent);

export const fan: Drawing = ({paint, light, dark, accent, model}) =>
  model % 3 === 0
    ? shadow(200, 356, 70) +
      box(158, 40, 84, 292, 26, across(light, paint), `stroke="${dark}" stroke-opacity="0.35"`) +
      Array.from({length: 13}, (_, index) => box(170, 92 + index * 15, 60, 6, 3, dark, 'opacity="0.4"')).join(
        '',
      ) +
      oval(200, 340, 72, 14, dark) +
      disc(200, 66, 9, accent)
    : shadow(200, 358, 80) +
      box(193, 236, 14, 108, 5, dark) +
      oval(200, 346, 74, 13, dark) +
      disc(200, 148, 108, '#f8fafc', `stroke="${paint === '#f3f4f6' ? '#c3cad5' : paint}" stroke-width="7"`) +
      [0, 90, 180, 270]
        .map(angle =>
          moved(
            shape('M0 0C20-30 64-64 78-30 86 0 30 10 0 0z', tone(accent, 0.45)),
            `translate(200 148) rotate(${angle + 20})`,
          ),
        )
        .join('') +
      [40, 62, 84]
        .map(
          radius =>
            `<circle cx="200" cy="148" r="${radius}" fill="none" stroke="#8791a0" stroke-width="1.500" opacity="0.5"/>`,
        )
        .join('') +
      disc(200, 148, 19, dark);
