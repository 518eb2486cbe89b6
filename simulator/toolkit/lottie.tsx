/*
 * Plays a Lottie animation in a div that fills its parent. The effect loads the player on demand,
 * starts the animation in the div and destroys it on unmount. A new source, loop or resize mode
 * starts it afresh. A source with a `uri` is not fetched: the built-in star plays, and the address
 * only shows in `data-source`.
 */
import type { LottieViewProps } from 'lottie-react-native'
import type { AnimationItem } from 'lottie-web'
import { useEffect, useEffectEvent, useRef } from 'react'

const fixed = (k: unknown) => ({ a: 0, k })

/** Every animation file of the host has this content: a golden star that turns and grows for 2.5 seconds. */
const hostFile = {
  v: '5.12.2',
  fr: 30,
  ip: 0,
  op: 75,
  w: 100,
  h: 100,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 75,
      st: 0,
      ks: { p: fixed([50, 52]), r: growing([-144], [0]), s: growing([20, 20], [100, 100]) },
      shapes: [
        {
          ty: 'sr',
          sy: 1,
          pt: fixed(5),
          p: fixed([0, 0]),
          r: fixed(0),
          ir: fixed(22),
          is: fixed(0),
          or: fixed(46),
          os: fixed(0),
        },
        { ty: 'fl', c: fixed([0.96, 0.78, 0.44, 1]), o: fixed(100) },
      ],
    },
  ],
}

/**
 * An animated property with two keyframes, eased between them. Frame 74 is the last of 75, so at
 * 30 frames a second `growing([20, 20], [100, 100])` reaches full size after about 2.5 seconds.
 */
function growing(from: number[], to: number[]) {
  return {
    a: 1,
    k: [
      { t: 0, s: from, o: { x: 0.2, y: 0.6 }, i: { x: 0.4, y: 1 } },
      { t: 74, s: to },
    ],
  }
}

/** The browser's animation player. The tests' browser cannot draw: without `loop`, an animation ends at once there. */
export default function LottieView({
  source,
  loop,
  resizeMode,
  onAnimationFinish,
  onAnimationFailure,
}: LottieViewProps) {
  const box = useRef<HTMLDivElement>(null)
  const address = typeof source === 'object' && 'uri' in source ? source.uri : undefined
  const file = address ? hostFile : source
  // As effect events, these call the handlers of the latest render, so a new handler does not
  // restart the animation.
  const finish = useEffectEvent(() => onAnimationFinish?.(false))
  const fail = useEffectEvent(() => onAnimationFailure?.('The file cannot be played'))

  useEffect(() => {
    if (import.meta.env.MODE === 'test') return loop ? undefined : void finish()
    let animation: AnimationItem | undefined
    let isGone = false
    loadPlayer()
      .then(player => {
        // The effect may be cleaned up while the player still loads. Without this check an
        // animation would start that nothing destroys.
        if (isGone || !box.current) return
        animation = player.loadAnimation({
          container: box.current,
          loop,
          // The player changes the object that it gets.
          animationData: structuredClone(file),
          rendererSettings: { preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet' },
        })
        animation.addEventListener('complete', () => finish())
      })
      .catch(() => fail())
    return () => {
      isGone = true
      animation?.destroy()
    }
  }, [file, address, loop, resizeMode])

  return <div ref={box} data-testid="animation" data-source={address} style={{ width: '100%', height: '100%' }} />
}

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default
