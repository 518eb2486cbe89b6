/*
 * Draws a row of stars to rate with, and a picture with a word for a rating that was already
 * given. The row keeps the chosen number in its own state and reports presses through
 * `onRatingChange`; the level display holds no state and takes its picture and word from the
 * model.
 */
import { SvgImageView } from 'app/components'
import { Flex, px, Text } from 'design-kit'
import { useState } from 'react'
import { Pressable, type StyleProp, type ViewStyle } from 'react-native'
import { getRatingLevelImage, getRatingLevelText } from '../model'

interface StarRatingProps {
  /** SVG texts. */
  defaultStarImage: string
  selectedStarImage: string
  totalStars?: number
  /** Only the initial value. */
  defaultRating?: number
  style?: StyleProp<ViewStyle>
  starStyle?: StyleProp<ViewStyle>
  /** Without it the stars cannot be pressed. */
  onRatingChange?: (value: number) => void
}

export function StarRating(props: StarRatingProps) {
  // Stars count from 1, so the default rating of 0 leaves them unfilled; a value of 3 out of 5
  // fills stars 1 to 3.
  const { defaultStarImage, selectedStarImage, totalStars = 5, defaultRating = 0, onRatingChange } = props
  const [value, setValue] = useState(defaultRating)
  function choose(star: number) {
    // The row redraws from this state, so the parent need not hand the value back.
    setValue(star)
    onRatingChange?.(star)
  }
  return (
    <Flex style={props.style}>
      {Array.from({ length: totalStars }, (_, index) => index + 1).map(star => (
        <Pressable
          key={star}
          accessibilityRole="button"
          accessibilityLabel={`${star} of ${totalStars} stars`}
          aria-selected={star <= value}
          disabled={!onRatingChange}
          onPress={() => choose(star)}
        >
          <SvgImageView xml={star <= value ? selectedStarImage : defaultStarImage} style={props.starStyle} />
        </Pressable>
      ))}
    </Flex>
  )
}

/** A level's picture and word. `size` is in design units. */
export const RatingLevel = ({ level, size }: { level: number; size: number }) => (
  <Flex gap="spacingX2">
    <SvgImageView xml={getRatingLevelImage(level)} style={{ width: px(size), height: px(size) }} />
    <Text variant="fontT3" color="colorTextMain">
      {getRatingLevelText(level)}
    </Text>
  </Flex>
)
