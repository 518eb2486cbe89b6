import type { Navigation } from 'app/bridge'
import type { AgentHomeInfo } from '../model'
import { Icon, Tap } from './parts'

export const InstructionsIcon = ({ navigation, data }: { navigation: Navigation; data: AgentHomeInfo }) => (
  <Tap accessibilityLabel="Instructions" hitSlop={8} onPress={() => navigation.navigate('Instructions', { data })}>
    <Icon name="questionCircle" size={24} color="colorTextMain" />
  </Tap>
)
