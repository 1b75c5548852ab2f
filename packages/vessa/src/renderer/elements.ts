const SVG = 'http://www.w3.org/2000/svg'

const shapes = [
  ...['circle', 'ellipse', 'line', 'path', 'rect', 'svg', 'foreignObject', 'use', 'polyline'],
  ...['polygon', 'linearGradient', 'radialGradient', 'stop', 'pattern'],
]

/** Kinds drawn in the SVG namespace, with the name of their element. */
const fastTypeMapSVG = new Map<string, string>([
  ['fast-svg-text', 'text'],
  ...['text', 'symbol', 'g', 'defs', ...shapes].map((name) => [name, name] as const),
  ...shapes.map((name) => [`fast-${name}`, name] as const),
])

const fastTypeMapHTML = new Map<string, string>(
  ['a', 'div', 'p', 'img', 'input', 'span', 'textarea'].map((name) => [`fast-${name}`, name]),
)

/** Any kind without an entry is the name of its element. */
export function createElement(kind: string): Element {
  const svgName = fastTypeMapSVG.get(kind)
  return svgName === undefined
    ? document.createElement(fastTypeMapHTML.get(kind) ?? kind)
    : document.createElementNS(SVG, svgName)
}
