import { Box, glyphNames, IconFont, IconsMap, Icons as RemoteIcon, Text } from 'design-kit'
import type { ReactNode } from 'react'
import { Specimen } from '../Specimen'

const Named = ({ name, children }: { name: string; children: ReactNode }) => (
  <Box alignItems="center" style={{ width: '22%' }}>
    {children}
    <Text variant="fontT1" color="colorTextNormal" numberOfLines={1} marginTop="spacingX2">
      {name}
    </Text>
  </Box>
)

export const Icons = () => (
  <>
    <Specimen title="IconFont" inRow>
      {glyphNames.map(name => (
        <Named key={name} name={name}>
          <IconFont name={name} size={24} />
        </Named>
      ))}
    </Specimen>
    <Specimen title="Icons: pictures of the static-file host" inRow>
      {Object.keys(IconsMap).map(name => (
        <Named key={name} name={name}>
          <RemoteIcon name={name} size={24} />
        </Named>
      ))}
    </Specimen>
  </>
)
