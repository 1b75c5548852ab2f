const files = import.meta.glob<string>(['./images/messages/*.png', './images/packs/*.png'], {
  eager: true,
  query: '?inline',
  import: 'default',
})

/** A picture of a message as the game hands it over, once it has been loaded. */
export const messagePicture = (name: string) => ({
  url: files[`./images/${name}.png`],
  isLoaded: true,
})
