// Makes the number that rises from an object when it is hit. It is made once and shown for every hit.
import type { BattleObject, FloatingNumber } from '../../battle/battle_object.ts';
import { battle } from '../../battle/state.ts';
import { uron_data } from '../../battle/texts/uron_style.ts';
import type { DrawNode } from '../../engine/draw/draw_node.ts';
import { My_Image } from '../../engine/draw/images.ts';
import { Make_Sprite } from '../../engine/draw/make_nodes.ts';
import { set_scaleX, set_scaleY, set_Y } from '../../engine/draw/node_place.ts';
import { Make_addChild } from '../../engine/draw/node_tree.ts';
import { Make_Text } from '../../engine/draw/texts.ts';
import { scene } from '../../field/scene.ts';

const second_line = 30;

export function create_uron({ uron_under_layer, under_layer }: BattleObject): FloatingNumber {
  const layer = Make_Sprite();
  Make_addChild(uron_under_layer ?? under_layer, layer);
  const uron_img = add_to(layer, My_Image(scene.sprites.myuron.option));
  set_scaleX(uron_img, battle.sub_scale * 0.75);
  set_scaleY(uron_img, battle.sub_scale * 0.75);
  const line1 = add_to(layer, Make_Text('', uron_data()));
  const line2 = add_to(layer, Make_Text('', uron_data()));
  set_Y(line2, second_line);
  return { layer, uron_img, line1, line2, died: 0 };
}

function add_to(layer: DrawNode, node: DrawNode): DrawNode {
  Make_addChild(layer, node);
  return node;
}
