import { CachedImageView, LoadWithDefaultImage, SvgImageView, WrapImageView } from 'app/components'
import { pxToDp } from 'app/utils'
import { Box, palette, useTheme } from 'design-kit'
import { Specimen } from '../Specimen'

const PICTURE = 'https://static.kovalo.example/savings/goal.png'
const STAR = `<svg width="24" height="12" viewBox="0 0 24 12"><rect width="24" height="12" rx="3" fill="${palette.purple}"/><circle cx="12" cy="6" r="4" fill="#FFF"/></svg>`

export function Pictures() {
  const { colors } = useTheme()
  const frame = { width: pxToDp(96), height: pxToDp(64), backgroundColor: colors.colorBackgroundGray }
  return (
    <>
      <Specimen title="CachedImageView: contain, cover" inRow>
        <CachedImageView source={{ uri: PICTURE }} style={frame} resizeMode="contain" />
        <CachedImageView source={{ uri: PICTURE }} style={frame} resizeMode="cover" />
      </Specimen>
      <Specimen title="LoadWithDefaultImage" inRow>
        <LoadWithDefaultImage source={{ uri: PICTURE }} style={frame} />
      </Specimen>
      <Specimen title="WrapImageView: by its width, by its height">
        <WrapImageView src={PICTURE} width={160} />
        <WrapImageView src={PICTURE} height={40} />
      </Specimen>
      <Specimen title="SvgImageView: stretched, in its own proportions" inRow>
        <SvgImageView xml={STAR} style={frame} />
        <Box width={pxToDp(96)}>
          <SvgImageView xml={STAR} resizeToFitContent style={{ width: '100%' }} />
        </Box>
      </Specimen>
    </>
  )
}
