import { CachedImageView } from 'app/components'
import { Overlay } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import type { LoanHomeAppearance } from '../../cards/model'

interface OnboardingGuideProps {
  light?: string[]
  dark?: string[]
  appearance?: LoanHomeAppearance
  onClose: () => void
  onImageError?: () => void
}

/** Pictures that fill the screen, one for each tap. The back button does what a tap does. */
export function OnboardingGuide({ light, dark, appearance, onClose, onImageError }: OnboardingGuideProps) {
  const [page, setPage] = useState(0)
  const pictures = (appearance === 'dark' ? dark : light) ?? []
  const last = pictures.length - 1
  const uri = pictures[Math.min(page, last)]
  if (last < 1 || !uri) return null
  const next = () => (page < last ? setPage(page + 1) : onClose())
  return (
    <Overlay statusBarTranslucent onBack={next}>
      <Pressable role="button" aria-label="Next" style={styles.screen} onPress={next}>
        <CachedImageView source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} onError={onImageError} />
      </Pressable>
    </Overlay>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000000' } })
