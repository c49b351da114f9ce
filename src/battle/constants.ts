// Design values of the combat client. They never change.

// Field and pictures
export const original_width = 1920; // the field is designed at this size, px
export const original_height = 947;
export const pole_left_def = 20; // margin on either side of the field's bottom edge, design px
export const obj_scale_adjustment = 0.93; // figures stand a little smaller than their cell
export const image_ver = 4; // versions of picture and data files, sent as `?v=`
export const ground_ver = 1003;
export const war_images_ver = 7;
export const spells_version = 1010;
export const shadow_height = 0.5;
export const rotation_ring_speed = 4;

// Initiative bar
export const atb_width_def = 144;
export const atb_height_def = 120;
export const osColor = '#F5C140';

// Texts and controls
export const mini_info_font_size = 45;
export const uron_font_size = 35;
export const notch_buttons_koef = 0.9; // controls shrink beside a screen notch
export const combat_zoom_timer = 2000; // ms
export const desktop_runes = 1;

// Renderer and frame rate
export const combat_cookie_ver = '6zz'; // a new one makes every device race its renderers again
export const google_swift_fps = 30; // a software renderer must be faster than this
export const shadow_fps = 16; // below it shadows and idle animations are turned off
export const quality_fps = 10;
export const fps_test_seconds = 3;
