/*
 * Shows a question and, below it, the follow-ups whose trigger equals the present answer. Each
 * follow-up has a wrapper that stays mounted and owns the opacity, while its content comes and
 * goes with the answer. Content fades in but disappears at once.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Platform } from 'react-native'

function ChildItemWrapper({
  visible,
  duration,
  children,
}: {
  visible: boolean
  duration: number
  children: ReactNode
}) {
  // Created once for each wrapper. A follow-up that is visible from the start begins at 1, so it
  // does not fade in.
  const [opacity] = useState(() => new Animated.Value(visible ? 1 : 0))
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    })
    fade.start()
    // Ends a running fade before the next one starts on the same value, and at unmount.
    return () => fade.stop()
  }, [visible, duration, opacity])
  // The fade to 0 runs unseen, and readies the value for the next appearance.
  return visible && <Animated.View style={{ opacity }}>{children}</Animated.View>
}

ChildItemWrapper.displayName = 'CascadeFormItem.ChildItemWrapper'

interface CascadeFormItemProps {
  parentFormItem: ReactNode
  /** The parent's answer. */
  watchedValue?: string
  cascadeConfigs: { triggerValue: string; childFormItem: ReactNode }[]
  /** In ms. */
  animationDuration?: number
  enableAnimation?: boolean
}

/** A question with its follow-ups, each of which exists only while its answer is given. */
export function CascadeFormItem(props: CascadeFormItemProps) {
  const { animationDuration = 300, enableAnimation = true } = props
  return (
    <>
      {props.parentFormItem}
      {props.cascadeConfigs.map(({ triggerValue, childFormItem }, index) => (
        <ChildItemWrapper
          key={`cascade-child-${index}`}
          visible={props.watchedValue === triggerValue}
          duration={enableAnimation ? animationDuration : 0}
        >
          {childFormItem}
        </ChildItemWrapper>
      ))}
    </>
  )
}
