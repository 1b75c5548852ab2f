import { widthOf, type Picture } from './draw'

export interface Drawn {
  name: string
  picture: Picture
  png: Buffer
}

const GROUNDS = ['#1e1e1f', '#48494a', '#8c8d90', '#e6e8eb']

/**
 * A page that shows pictures at the size they have at 100 %, and large, on several grounds. Clips
 * come last, by their addresses.
 */
export const toSheet = (pictures: readonly Drawn[], clips: readonly string[]) => `<!doctype html>
<meta charset="utf-8" />
<title>Pictures</title>
<style>
  body { margin: 0; display: flex; flex-wrap: wrap; font: 11px sans-serif; background: #fff }
  figure { margin: 4px }
  figure div { display: flex }
  span { padding: 6px; display: flex; align-items: center }
  img, video { image-rendering: pixelated }
  span:nth-child(-n + 3) .mask { filter: invert(1) }
</style>
${pictures.map(toFigure).join('\n')}
${clips.map((clip) => `<video src="${clip}" width="500" autoplay loop muted></video>`).join('\n')}
`

function toFigure({ name, picture, png }: Drawn) {
  const address = `data:image/png;base64,${png.toString('base64')}`
  // Masks count two pixels for each one drawn, and take the colour of the text beside them.
  const isMask = name.endsWith('.icon.png')
  const image = (zoom: number) => {
    const width = widthOf(picture) * (isMask ? zoom / 2 : zoom)
    return `<img src="${address}" width="${width}" ${isMask ? 'class="mask"' : ''} />`
  }
  // Large pictures are scenes, which fill their place and need no ground.
  const isScene = widthOf(picture) > 32
  const views = (isScene ? GROUNDS.slice(0, 1) : GROUNDS).map(
    (ground, i) =>
      `<span style="background: ${ground}">${image(2)}</span>` +
      (i % 3 === 0 ? `<span style="background: ${ground}">${image(isScene ? 4 : 8)}</span>` : ''),
  )
  return `<figure><div>${views.join('')}</div><figcaption>${name}</figcaption></figure>`
}
