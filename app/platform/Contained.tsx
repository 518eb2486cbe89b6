import { Component, type ReactNode } from 'react'

/** Draws a view that the host may lack, until that fails once; from then on nothing, and the screen around it stays. */
export class Contained extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
