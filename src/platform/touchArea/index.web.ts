import type {TouchArea} from './types';

// React Native's `hitSlop` does nothing in a browser. There an invisible box behind the control takes the touches.
const rules = document.createElement('style');
document.head.append(rules);
const knownAreas = new Set<string>();

function addRule(area: string) {
  knownAreas.add(area);
  rules.append(`[data-touch-area="${area}"]::before {content: ''; position: absolute; inset: ${area}}\n`);
}

export const touchArea: TouchArea = room => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof room === 'number' ? {top: room, right: room, bottom: room, left: room} : room;
  const area = [top, right, bottom, left].map(side => `${-side}px`).join(' ');
  if (!knownAreas.has(area)) {
    addRule(area);
  }
  return {dataSet: {touchArea: area}} as ReturnType<TouchArea>;
};
