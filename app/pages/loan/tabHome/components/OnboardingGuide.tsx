/*
 * Shows pictures over the whole screen, moves on by one with each tap and calls onClose after the
 * last. The page number is its own state, but the parent decides when the guide goes away: it does
 * not hide itself on closing.
 */
import { CachedImageView } from 'app/components'
import { Overlay } from 'design-kit'
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Pressable, StyleSheet, useAnimatedValue } from 'react-native'
import type { LoanHomeAppearance } from '../../shared/homeModel'

interface OnboardingGuideProps {
  light?: string[]
  dark?: string[]
  appearance?: LoanHomeAppearance
  onClose: () => void
  onImageError?: () => void
}

/** Full-screen pictures; a tap shows the next one. The back button does the same as a tap. */
export function OnboardingGuide({ light, dark, appearance, onClose, onImageError }: OnboardingGuideProps) {
  const [page, setPage] = useState(0)
  const pictures = (appearance === 'dark' ? dark : light) ?? []
  const last = pictures.length - 1
  // The two themes may have lists of different length. If the theme changes on page 3 and the new
  // list has two pictures, the index is held at 1.
  const uri = pictures[Math.min(page, last)]
  if (last < 1 || !uri) return null
  // A page beyond a shortened list is not below the last one either, so the tap closes the guide.
  const next = () => (page < last ? setPage(page + 1) : onClose())
  return (
    <Overlay statusBarTranslucent onBack={next}>
      <FadingIn>
        <Pressable accessibilityRole="button" aria-label="Next" style={styles.screen} onPress={next}>
          <CachedImageView source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} onError={onImageError} />
        </Pressable>
      </FadingIn>
    </Overlay>
  )
}

function FadingIn({ children }: { children: ReactNode }) {
  const opacity = useAnimatedValue(0)
  // The wrapper stays mounted while the pages change, so the fade runs once and not for each
  // picture.
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true })
    fade.start()
    return () => fade.stop()
  }, [opacity])
  return <Animated.View style={{ flex: 1, opacity }}>{children}</Animated.View>
}

/**
 * The black ground is what shows until a picture has loaded.
 */
const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000000' } })
