/*
 * Opens the Instructions page from a question mark button and passes on the home data, which is
 * undefined if the caller has none yet.
 */
import type { Navigation } from 'app/bridge'
import { Glyph } from 'design-kit'
import type { AgentHomeInfo } from '../model'
import { Tap } from './parts'

export const InstructionsIcon = ({ navigation, data }: { navigation: Navigation; data?: AgentHomeInfo }) => (
  <Tap accessibilityLabel="Instructions" hitSlop={8} onPress={() => navigation.navigate('Instructions', { data })}>
    <Glyph name="questionCircle" size={24} color="colorTextMain" />
  </Tap>
)
