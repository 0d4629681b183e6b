/** What the map needs of Leaflet's style sheet, which would otherwise load with the app's first page. */
export const LEAFLET_STYLES = `
.leaflet-container { overflow: hidden; -webkit-tap-highlight-color: transparent; touch-action: none; }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > canvas {
  position: absolute; left: 0; top: 0;
}
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none; }
.leaflet-container img.leaflet-tile { max-width: none; max-height: none; width: auto; padding: 0; visibility: hidden; }
.leaflet-container img.leaflet-tile-loaded { visibility: inherit; }
.leaflet-pane { z-index: 400; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab { cursor: move; }
.leaflet-overlay-pane path { pointer-events: none; }
.leaflet-bottom { position: absolute; bottom: 0; z-index: 1000; pointer-events: none; }
.leaflet-right { right: 0; }
.leaflet-control-attribution { padding: 0 5px; font: 10px sans-serif; color: #333; background: rgba(255, 255, 255, 0.8); }
`;
