/** The test browser lays nothing out, and the layer reads the window's size as soon as it loads. */
Object.defineProperties(document.documentElement, {
  clientWidth: { value: innerWidth },
  clientHeight: { value: innerHeight },
})
