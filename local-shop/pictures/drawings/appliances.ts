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
