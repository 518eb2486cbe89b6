/*
 * Draws the pictures of targets and members, with a default where no address is given.
 * `EditablePicture` puts a `TargetPicture` into a pressable frame, and `AvatarRow` stacks
 * `Avatar`s. Target pictures convert their size with `px`, whereas avatars use it as it is, so the
 * same number can give different sizes on the screen.
 */
import { DefaultAvatar, DefaultTargetPicture } from 'app/assets/targetSaving/pictures'
import { CachedImageView } from 'app/components'
import { Box, Flex, IconFont, px, useTheme } from 'design-kit'
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'

interface TargetPictureProps {
  uri?: string
  /** In design units, like `radius`. */
  size: number
  radius?: number
}

/** Shows the default picture if the other one is missing or fails. */
export function TargetPicture({ uri, size, radius = 8 }: TargetPictureProps) {
  const { colors } = useTheme()
  // Keeps the address that failed rather than a flag, so a new `uri` is tried at once without any
  // reset. After `a.png` has failed, a change to `b.png` shows `b.png`, while `a.png` keeps the
  // default picture.
  const [failedUri, setFailedUri] = useState<string>()
  const box = {
    width: px(size),
    height: px(size),
    borderRadius: px(radius),
    backgroundColor: colors.colorPrimarySecondary,
  }
  return uri && uri !== failedUri ? (
    <CachedImageView source={{ uri }} resizeMode="cover" style={box} onError={() => setFailedUri(uri)} />
  ) : (
    <View style={[box, { overflow: 'hidden' }]}>
      <DefaultTargetPicture size={px(size)} />
    </View>
  )
}

type EditablePictureProps = TargetPictureProps & { onPress?: () => void; hasBadge?: boolean }

/**
 * The badge follows `onPress` unless `hasBadge` is given. Without a handler the picture is
 * disabled and is not announced as a button.
 */
export function EditablePicture({ onPress, hasBadge = !!onPress, ...picture }: EditablePictureProps) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessible={!!onPress}
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && 'Change picture'}
      disabled={!onPress}
      onPress={onPress}
    >
      <TargetPicture {...picture} />
      {hasBadge && (
        <View style={styles.badge}>
          <IconFont name="Edit" size={px(12)} color={colors.iconWhite} />
        </View>
      )}
    </Pressable>
  )
}

/**
 * Half the size as radius makes a circle: the default of 18 gets a radius of 9.
 */
export const Avatar = ({ url, size = 18 }: { url?: string; size?: number }) =>
  url ? (
    <CachedImageView source={{ uri: url }} style={{ width: size, height: size, borderRadius: size / 2 }} />
  ) : (
    <DefaultAvatar size={size} />
  )

/** Each picture overlaps the next one. */
export const AvatarRow = ({ urls = [], size }: { urls?: string[]; size: number }) =>
  urls.length > 0 && (
    <Flex>
      {urls.map((url, index) => (
        <Box
          key={`${url} ${index}`}
          borderColor="iconWhite"
          style={{ borderWidth: 0.5, borderRadius: size, marginLeft: index ? -8 : 0, zIndex: urls.length - index }}
        >
          <Avatar url={url} size={size} />
        </Box>
      ))}
    </Flex>
  )

/**
 * The badge is a circle: the icon of 12 and a padding of 4 on both sides make 20, and the radius
 * is 10. Change the three together.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: px(3),
    bottom: px(3),
    padding: px(4),
    borderRadius: px(10),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
