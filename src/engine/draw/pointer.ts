// Where the pointer is on the battle stage.

/** Remembers the position of a pointer or touch event in stage pixels. */
export function get_pointer_position_battle(_event: MouseEvent | TouchEvent): void {}

/** Sets `mousePos` to the pointer's position, and `mouse_delta_x` to how far it moved to the left. */
export function get_pointer(): void {}
